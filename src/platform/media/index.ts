import { getDocumentAsync } from 'expo-document-picker'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import { Platform } from 'react-native'

export interface PickedFile {
  path: string
  name: string
  type: string
  /** In bytes, as picked. */
  size: number
}

/** What the picture is cut and scaled to, in pixels. */
export interface Frame {
  width: number
  height: number
}

const QUALITY = 0.8

const isSquare = ({ width, height }: Frame) => width === height

// Only Android lets the user choose a frame of any shape. A picture that nobody could frame is kept whole
// unless it is to be a square, so that nothing that matters is cut off.
const canFrame = (frame: Frame | undefined): frame is Frame =>
  frame !== undefined && (Platform.OS === 'android' || isSquare(frame))

const optionsFor = (frame?: Frame): ImagePickerOptions => ({
  mediaTypes: ['images'],
  quality: QUALITY,
  ...(canFrame(frame) && { allowsEditing: true, aspect: [frame.width, frame.height] }),
})

async function cutOut({ uri, width, height }: ImagePickerAsset, frame: Frame) {
  const scale = Math.min(width / frame.width, height / frame.height)
  const part = { width: frame.width * scale, height: frame.height * scale }
  const context = ImageManipulator.manipulate(uri)
    .crop({ originX: (width - part.width) / 2, originY: (height - part.height) / 2, ...part })
    .resize(frame)
  const picture = await context.renderAsync()
  return (await picture.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY })).uri
}

async function toPicked(asset: ImagePickerAsset, frame?: Frame): Promise<PickedFile> {
  const isCut = canFrame(frame)
  const path = isCut ? await cutOut(asset, frame) : asset.uri
  return {
    path,
    name: asset.fileName ?? path.slice(path.lastIndexOf('/') + 1),
    type: isCut ? 'image/jpeg' : (asset.mimeType ?? 'image/jpeg'),
    size: asset.fileSize ?? 0,
  }
}

async function picked(result: Promise<ImagePickerResult>, frame?: Frame) {
  try {
    const { assets } = await result
    return await Promise.all((assets ?? []).map((asset) => toPicked(asset, frame)))
  } catch {
    return []
  }
}

export const media = {
  /** The photo taken, none when the user thought better of it, or `denied` when the camera is not allowed. */
  async takePhoto(frame?: Frame): Promise<PickedFile | undefined | 'denied'> {
    const isAllowed = await requestCameraPermissionsAsync().then(
      ({ granted }) => granted,
      () => false,
    )
    if (!isAllowed) return 'denied'
    return (await picked(launchCameraAsync(optionsFor(frame)), frame))[0]
  },

  async choosePhoto(frame?: Frame): Promise<PickedFile | undefined> {
    return (await picked(launchImageLibraryAsync(optionsFor(frame)), frame))[0]
  },

  /** Up to `limit` photos, in the order in which they were chosen. */
  async choosePhotos(limit: number): Promise<PickedFile[]> {
    const options = { ...optionsFor(), allowsMultipleSelection: true, orderedSelection: true }
    const photos = await picked(launchImageLibraryAsync({ ...options, selectionLimit: limit }))
    return photos.slice(0, limit)
  },

  /** A file of one of the types, such as "application/pdf". */
  async chooseDocument(types: string[]): Promise<PickedFile | undefined> {
    const result = await getDocumentAsync({ type: types, base64: false }).catch(() => undefined)
    const file = result?.assets?.[0]
    return file && { path: file.uri, name: file.name, type: file.mimeType ?? '', size: file.size ?? 0 }
  },
}
