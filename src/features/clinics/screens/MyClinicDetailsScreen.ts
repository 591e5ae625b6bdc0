/** Its route is registered, but nothing opens it and it has nothing to show. */
export const MyClinicDetailsScreen = () => null;
