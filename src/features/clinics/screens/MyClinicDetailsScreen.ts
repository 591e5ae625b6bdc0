/** This page has a route, but nothing opens it, and it has nothing to show. */
export const MyClinicDetailsScreen = () => null;
