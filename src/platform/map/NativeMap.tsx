import { Platform } from 'react-native';
import MapView, { Marker, PROVIDER_DEFAULT, PROVIDER_GOOGLE } from 'react-native-maps';
import { mapStyle } from './mapStyle';
import type { PlaceMapProps } from './types';

export function NativeMap({ latitude, longitude, label }: PlaceMapProps) {
  return (
    <MapView
      accessibilityLabel={label}
      provider={Platform.OS === 'android' ? PROVIDER_GOOGLE : PROVIDER_DEFAULT}
      initialRegion={{ latitude, longitude, latitudeDelta: 0, longitudeDelta: 0 }}
      maxZoomLevel={18}
      showsTraffic
      zoomEnabled
      zoomControlEnabled
      toolbarEnabled
      loadingEnabled
      style={mapStyle}
    >
      <Marker coordinate={{ latitude, longitude }} />
    </MapView>
  );
}
