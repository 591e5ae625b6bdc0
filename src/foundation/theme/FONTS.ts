/** The fonts of each language. `Theme` names those of the layout; take these for a text in the other language. */
export const FONTS = {
  en: { regular: 'Montserrat-Regular', semiBold: 'Montserrat-SemiBold', bold: 'Montserrat-Bold' },
  ar: { regular: 'Almarai-Regular', semiBold: 'Almarai-Regular', bold: 'Almarai-Bold' },
} as const;
