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

export function installFonts(): void {
  for (const [family, address] of Object.entries(faces)) {
    // Each face claims every weight, or the browser smears it into a false bold.
    document.fonts.add(new FontFace(family, `url("${address}")`, { weight: '100 900', display: 'swap' }));
  }
}
