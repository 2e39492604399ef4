import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPresentationStyle,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import type { Photo, Photos } from './types';

const ONE_PHOTO: ImagePickerOptions = {
  mediaTypes: 'images',
  presentationStyle: UIImagePickerPresentationStyle.FORM_SHEET,
};

async function pngCopyOf(uri: string): Promise<Photo> {
  const image = await ImageManipulator.manipulate(uri).renderAsync();
  const copy = await image.saveAsync({ format: SaveFormat.PNG });
  return { uri: copy.uri, type: 'image/png' };
}

async function pickedPhoto({ assets }: ImagePickerResult) {
  const asset = assets?.[0];
  if (!asset) return null;

  const { uri, mimeType: type } = asset;
  return !type || /heic$/i.test(type) ? pngCopyOf(uri) : { uri, type };
}

export const photos: Photos = {
  async take() {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new Error('The camera permission was refused');
    return pickedPhoto(await launchCameraAsync({ ...ONE_PHOTO, cameraType: CameraType.back }));
  },

  async choose() {
    return pickedPhoto(await launchImageLibraryAsync({ ...ONE_PHOTO, selectionLimit: 1 }));
  },
};
