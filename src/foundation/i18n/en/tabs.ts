export const tabs = {
  today: 'Today',
  upComing: 'Upcoming',
  history: 'History',
};
