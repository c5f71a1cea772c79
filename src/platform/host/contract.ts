/** All that the app asks of the phone's host app. A phone forwards to native modules, the browser to the simulator. */
import type { StyleProp, ViewStyle } from 'react-native';

export type System = 'android' | 'ios';

export interface DialogAnswer {
  /** The pressed button's key; empty or missing when the dialog was dismissed. */
  key?: string;
}

export interface DialogButton {
  name: string;
  key?: string;
  textColor?: string;
  backgroundColor?: string;
  fontSize?: number;
  bold?: 0 | 1 | boolean;
}

/** How the host draws one line of a dialog. */
export interface DialogText {
  title?: string;
  msg?: string;
  fontSize?: number;
  color?: string;
  bold?: boolean;
  textAlign?: 'left' | 'center' | 'right';
  /** 0 for any number. */
  numberOfLines?: number;
}

/** Every dialog takes one JSON text. Alerts and sheets answer when they are off the screen. */
export interface HostDialogs {
  alert(options: string): Promise<DialogAnswer>;
  sheet(options: string): Promise<DialogAnswer>;
  /** Answers when the toast has gone. */
  toast(options: string): Promise<unknown>;
  showLoading(options: string): void;
  hideLoading(): void;
}

export interface HostStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export interface Coordinate {
  latitude: number;
  longitude: number;
}

export interface Position {
  location: Coordinate & { address: string };
  /** Words for the place, which the phone may lack. */
  reGeocode?: { locationDescribe?: string };
}

export interface Address {
  address: string;
  sematicDescription: string;
  province: string;
  city: string;
  district: string;
}

export interface Place extends Coordinate {
  name: string;
  address: string;
  province: string;
  city: string;
  area: string;
}

interface PlaceQuery extends Coordinate {
  keyword?: string;
  /** Metres. */
  radius?: number;
  page?: number;
  pageSize?: number;
  /** What kind of place counts most. */
  industry?: 'restaurants' | 'services';
}

/** A failure is an `Error` whose message is one of the app's position failure texts. */
export interface HostLocation {
  position(): Promise<Position>;
  watch(listener: (position: Position) => void): void;
  stopWatch(): void;
  reverse(point: Coordinate): Promise<Address>;
  searchNearby(query: PlaceQuery): Promise<Place[]>;
  navigate(from: Coordinate & { name: string }, to: Coordinate & { name: string }): void;
  planRoute(from: Coordinate, to: Coordinate, by: 'riding'): Promise<Coordinate[]>;
}

export type Permission = 'location' | 'camera';
/** "1" granted; "0" and "2" not granted. */
export type PermissionAnswer = { result: '0' | '1' | '2' };

export interface HostDevice {
  appVersion: string;
  uniqueId: string;
  systemVersion: string;
  model: string;
  buildProduct: string;
  hasNotch: boolean;
  /** In layout units: dp on Android, points on an iPhone. */
  statusBarHeight: number;
  networkType(): Promise<string>;
  carrier(): Promise<string>;
  isRooted(): Promise<boolean>;
  /** The device fields of a risk report, by their names there. */
  riskFields(): Promise<Record<string, string | number | boolean>>;
  /** Reports each change of the connection; the returned function ends it. */
  onConnection(listener: (connected: boolean) => void): () => void;
  permission(kind: Permission): Promise<PermissionAnswer>;
  requestPermission(kind: Permission): void;
}

export interface PushMessage {
  notificationEventType: string;
  /** JSON text on Android, a record on iOS. */
  extras: unknown;
}

export interface HostPush {
  init(): void;
  onMessage(listener: (message: PushMessage) => void): () => void;
  launchMessage(): Promise<PushMessage | null>;
  registrationId(): Promise<{ registerID: string }>;
  setBadge(count: number): void;
}

export interface ImRoom {
  groupid: string;
  /** For its picture. */
  shortName: string;
  displayName: string;
  roomLastMessageText: string;
  /** As "2024-05-06 12:30:00". */
  roomLastMessageDateStr: string;
  unread: number;
}
export type ImRooms = { param: { dataList: readonly ImRoom[] } };
/** The press on a card in a chat: "type-product" or "type-order". */
export type ImCardPress = {
  param: { type: string; info?: { companyId?: number | string; id?: number | string } };
};

export interface HostIM {
  login(name: string, token: string, way: string, app: string): Promise<unknown>;
  autoLogin(flag: boolean): void;
  logout(): void;
  rooms(): Promise<ImRooms>;
  onRooms(listener: (rooms: ImRooms) => void): () => void;
  onCardPress(listener: (press: ImCardPress) => void): () => void;
  /** An iPhone answers only when there is no such room. */
  openRoom(groupId: string, name: string): Promise<unknown>;
}

export interface WeChatShare {
  shareType: 2 | 5;
  image?: string;
  title?: string;
  url?: string;
  userName?: string;
  path?: string;
  miniprogramType?: number;
}

export interface HostShare {
  saveToAlbum(path: string): Promise<void>;
  shareWeChat(content: WeChatShare, scene: number): Promise<unknown>;
  shareDingTalk(content: { image: string }): Promise<unknown>;
}

export interface PhotoOptions {
  /** A fraction of 1. */
  compressImageQuality?: number;
  compressImageMaxHeight?: number;
  mediaType?: 'photo' | 'video';
}

export interface Photo {
  path: string;
  size: number;
  width: number;
  height: number;
  mime: string;
  /** Of a video, in seconds. */
  duration?: number;
}

/** Both fail when the user cancels. */
export interface HostPhotos {
  openCamera(options: PhotoOptions): Promise<Photo>;
  openAlbum(options: PhotoOptions): Promise<Photo>;
}

/** The camera whose live picture a `CameraView` shows. */
export interface HostCamera {
  /** Takes a picture, which stays on screen, and gives its address when it is stored. */
  capture(options: { quality: number; width: number }): Promise<string>;
  /** Shows the live picture again. */
  resume(): void;
}

export interface Host {
  system: System;
  dialogs: HostDialogs;
  storage: HostStorage;
  location: HostLocation;
  device: HostDevice;
  push: HostPush;
  im: HostIM;
  share: HostShare;
  photos: HostPhotos;
  camera: HostCamera;

  showLogin(): void;
  /** True lets the host take the back gesture. */
  allowBackGesture(allowed: boolean): void;
  setMainScreen(isMain: boolean): void;
  hideTabbar(hidden: boolean): void;
  restart(module: string): void;
  /** Closes the container on top, so that the host's previous screen shows. */
  closeContainer(): void;
  checkUpdate(): void;
  openUpdate(): void;
  /** Opens a web page, a native page ("native://…") or an in-app link in a container of its own. */
  openPageWithUrl(url: string): void;
  openWeb(url: string, flag: boolean, params: Record<string, unknown>): void;
  log(line: string): void;
  analyticsPage(json: string): void;
  analyticsClick(json: string): void;
  /** Takes JSON text on Android and the record itself on iOS. */
  additionAlert(refusal: unknown): void;
  additionDone(executePoint: string): void;
  visiblePage(route: unknown): void;
  fakeLocationApp(apps: Record<string, string>, found: (name: string) => void): void;
  showAdvertise(): void;
  dismissAdvertise(): void;
  available(feature: 'IM' | 'IFLY'): boolean;
  orientation(direction: 'landscape' | 'portrait'): void;
  /** Both answer JSON text with the position and its mock-location fields. */
  getDeviceLocationInfo(answer: (json: string) => void): void;
  getManualLocation(answer: (json: string) => void): void;
  /** The recognised text arrives as the event "SpeechRecognitionEnd". */
  startSpeechInput(): void;
  speak(text: string): void;
  vibrate(kind: 'success' | 'failure'): void;
  face(purpose: 'verify' | 'entry'): Promise<{ faceImage?: string }>;
  scanBarcode(): Promise<string | null>;

  // Only host and caller know what these take and answer.
  addImageMarkerWithPath(...args: unknown[]): Promise<unknown>;
  useNativeEncryptV4(...args: unknown[]): Promise<unknown>;
  useNativeDecryptV4(...args: unknown[]): Promise<unknown>;
}

/** The camera scanner, a view of the host's. */
export interface ScanViewProps {
  style?: StyleProp<ViewStyle>;
  /** The camera may stay on while nothing is decoded. */
  openCamera: boolean;
  isScanning: boolean;
  /** Called once for each decoded code. */
  onScanValue: (event: { nativeEvent: { value: string } }) => void;
}

/** The scanner on a page. */
export interface ScannerProps extends ScanViewProps {
  /** The host's view is there only while the app is in front. */
  isActive: boolean;
}

/** The live picture of the phone's camera, a view of the host's. */
export interface CameraViewProps {
  style?: StyleProp<ViewStyle>;
  side: 'back' | 'front';
  flash: 'off' | 'auto' | 'on';
  /** From now on pictures can be taken. */
  onReady: () => void;
  /** The picture is taken; storing it takes a little longer. */
  onPictureTaken: () => void;
}
