export const Articles = {
  viewArticle: 'View Article',
};
