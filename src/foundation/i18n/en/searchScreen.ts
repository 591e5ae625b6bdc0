export const searchScreen = {
  lookingFor: 'What are you looking for?',
  didntFind: "We couldn't find",
  inOurStore: 'in our store',
  seeMoreProducts: 'See More Products',
  dailyDeals: 'Daily Deals',
};
