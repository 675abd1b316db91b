import { getDocumentAsync } from 'expo-document-picker'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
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

/** The camera isn't allowed; or there is nothing to be seen in the file, which only a browser offers. */
export type NoPhoto = 'denied' | 'noPicture'

/** What the picture is cut and scaled to, in pixels. */
export interface Frame {
  width: number
  height: number
}

const QUALITY = 0.8

const isSquare = ({ width, height }: Frame) => width === height

// Only Android lets the user choose a frame of any shape. A picture that the user couldn't frame is kept whole
// unless it is to be a square, so that nothing that matters is cut off.
const canFrame = (frame: Frame | undefined): frame is Frame =>
  frame !== undefined && (Platform.OS === 'android' || isSquare(frame))

const optionsFor = (frame?: Frame): ImagePickerOptions => ({
  mediaTypes: ['images'],
  quality: QUALITY,
  ...(canFrame(frame) && { allowsEditing: true, aspect: [frame.width, frame.height] }),
})

function cutOut({ uri, width, height }: ImagePickerAsset, frame: Frame) {
  const scale = Math.min(width / frame.width, height / frame.height)
  const part = { width: frame.width * scale, height: frame.height * scale }
  return ImageManipulator.manipulate(uri)
    .crop({ originX: (width - part.width) / 2, originY: (height - part.height) / 2, ...part })
    .resize(frame)
}

/** Scratches and small print can still be read, and several pictures go out at once. */
const LONGEST_SIDE = 2000

function shrink({ uri, width, height }: ImagePickerAsset) {
  const picture = ImageManipulator.manipulate(uri)
  if (Math.max(width, height) <= LONGEST_SIDE) return picture
  return picture.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE })
}

async function toJpeg(asset: ImagePickerAsset, frame?: Frame): Promise<PickedFile> {
  const picture = canFrame(frame) ? cutOut(asset, frame) : shrink(asset)
  const saved = await (await picture.renderAsync()).saveAsync({ format: SaveFormat.JPEG, compress: QUALITY })
  const name = (asset.fileName ?? 'photo').replace(/\.\w+$/, '')
  return { path: saved.uri, name: `${name}.jpg`, type: 'image/jpeg', size: asset.fileSize ?? 0 }
}

const asPicked = ({ uri, fileName, mimeType, fileSize }: ImagePickerAsset): PickedFile => ({
  path: uri,
  name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
  type: mimeType ?? 'image/jpeg',
  size: fileSize ?? 0,
})

const isPicture = ({ width, height, fileSize }: ImagePickerAsset) => width > 0 && height > 0 && fileSize !== 0

/** A browser reads what was chosen at once, and fails where that is no picture. */
const pick = (open: typeof launchCameraAsync, options: ImagePickerOptions) =>
  open(options).then(
    ({ assets }) => assets ?? [],
    () => (Platform.OS === 'web' ? (['noPicture'] as const) : []),
  )

async function pickOne(open: typeof launchCameraAsync, frame?: Frame) {
  const [asset] = await pick(open, optionsFor(frame))
  if (typeof asset !== 'object') return asset
  return isPicture(asset) ? toJpeg(asset, frame).catch(() => 'noPicture' as const) : 'noPicture'
}

export const media = {
  /** The photo taken as a JPEG; none when the user thought better of it. */
  async takePhoto(frame?: Frame): Promise<PickedFile | undefined | NoPhoto> {
    const isAllowed = await requestCameraPermissionsAsync().then(
      ({ granted }) => granted,
      () => false,
    )
    if (!isAllowed) return 'denied'
    return pickOne(launchCameraAsync, frame)
  },

  choosePhoto: (frame?: Frame): Promise<PickedFile | undefined | NoPhoto> =>
    pickOne(launchImageLibraryAsync, frame),

  /** Up to `limit` photos, as they are, in the order in which they were chosen. */
  async choosePhotos(limit: number): Promise<(PickedFile | 'noPicture')[]> {
    const options = { allowsMultipleSelection: true, orderedSelection: true, selectionLimit: limit }
    const chosen = await pick(launchImageLibraryAsync, { ...optionsFor(), ...options })
    return chosen
      .slice(0, limit)
      .map((asset) => (typeof asset === 'object' && isPicture(asset) ? asPicked(asset) : 'noPicture'))
  },

  /** A file of one of the types, such as "application/pdf". */
  async chooseDocument(types: string[]): Promise<PickedFile | undefined> {
    const result = await getDocumentAsync({ type: types, base64: false }).catch(() => undefined)
    const file = result?.assets?.[0]
    return file && { path: file.uri, name: file.name, type: file.mimeType ?? '', size: file.size ?? 0 }
  },
}
