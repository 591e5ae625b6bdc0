import almaraiRegular from '@expo-google-fonts/almarai/400Regular/Almarai_400Regular.ttf';
import almaraiBold from '@expo-google-fonts/almarai/700Bold/Almarai_700Bold.ttf';
import montserratRegular from '@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf';
import montserratSemiBold from '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf';
import montserratBold from '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf';

const faces = {
  'Almarai-Regular': almaraiRegular,
  'Almarai-Bold': almaraiBold,
  'Montserrat-Regular': montserratRegular,
  'Montserrat-SemiBold': montserratSemiBold,
  'Montserrat-Bold': montserratBold,
};

/** We use a style sheet, because a snapshot is drawn from a copy of the page, which would not get a `FontFace`. */
export function installFonts(): void {
  const rules = Object.entries(faces).map(
    // We declare each face for every weight, or the browser would thicken its letters for bold text.
    ([family, address]) =>
      `@font-face { font-family: "${family}"; src: url("${address}"); font-weight: 100 900; font-display: swap; }`,
  );
  document.head.append(Object.assign(document.createElement('style'), { textContent: rules.join('\n') }));
}
