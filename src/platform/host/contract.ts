/**
 * All that the app asks of the phone's host app. A phone forwards to native modules, the browser to the simulator.
 * `HOST.md` tells which native method stands behind each member, and when it is called.
 */
import type { StyleProp, ViewStyle } from 'react-native';

export type System = 'android' | 'ios';

/** A text that holds such a record. */
export type Json<_Content> = string;

export interface DialogAnswer {
  /** The pressed button's key; empty or missing when the dialog was dismissed. */
  key?: string;
}

export interface DialogButton {
  name: string;
  key?: string;
  /** Colours of dialogs are texts such as "#3072F6". */
  textColor?: string;
  backgroundColor?: string;
  /** In layout units: dp on Android, points on an iPhone. */
  fontSize?: number;
  bold?: 0 | 1 | boolean;
}

/** How the host draws one line of a dialog. The text is `title` in a `titleDict`, `msg` in a `msgDict`. */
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

/** Dismissed by the back key alone: a press beside an alert does nothing. */
export interface AlertContent {
  direction: 'row' | 'column';
  /** Missing when there is no title, as `msgDict` is without a message. */
  titleDict?: DialogText;
  msgDict?: DialogText;
  /** In a row from left to right, in a column from the bottom up. */
  buttons: DialogButton[];
}

/** Rises from the lower edge. Dismissed by the back key, by a press beside it and by its cancelling button. */
export interface SheetContent {
  titleDict?: DialogText;
  /** From the bottom up. */
  buttons?: DialogButton[];
  /** Stands apart, below the others. It has no key, so its press answers none. */
  cancelDict?: DialogButton;
}

/** Takes no presses. A new one takes the place of the one on screen, which then answers. */
export interface ToastContent {
  type: 'info' | 'success' | 'fail' | 'error' | 'warning';
  msg: string;
  /** Seconds. */
  duration: number;
}

export interface LoadingContent {
  type: 'loading';
  /** May be empty. */
  msg: string;
}

/** The host draws them over everything, also over dialogs of React Native, which are windows of their own. */
export interface HostDialogs {
  /** Answers when the alert is off the screen, and always: the app waits. */
  alert(options: Json<AlertContent>): Promise<DialogAnswer>;
  /** As `alert`. */
  sheet(options: Json<SheetContent>): Promise<DialogAnswer>;
  /** Answers when the toast has gone. */
  toast(options: Json<ToastContent>): Promise<unknown>;
  /** Takes every press, also of the back key, until it is hidden. While it shows, a further call only changes its text. */
  showLoading(options: Json<LoadingContent>): void;
  /** One call ends it, however often it was shown. Without an indicator on screen it does nothing. */
  hideLoading(): void;
}

/** Texts by their keys, for all modules together. Calls take effect in the order in which they come. */
export interface HostStorage {
  /** Null when there is none. */
  getItem(key: string): Promise<string | null>;
  /** The empty text is a value like any other. Answers when the text is stored for good. */
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** In degrees, and everywhere in the coordinate system in which the services keep merchants: the app converts nothing. */
export interface Coordinate {
  latitude: number;
  longitude: number;
}

export interface Position {
  /** The address is empty where the phone knows none, as without a network. */
  location: Coordinate & { address: string };
  /** Words for the place, such as "在老张川菜馆附近", which the phone may lack. */
  reGeocode?: { locationDescribe?: string };
}

export interface Address {
  address: string;
  /** Words for the place, as `locationDescribe`; else the address. */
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
  /** The district. */
  area: string;
}

/** What drivers' requests tell of the phone's place: all fields side by side. */
export interface DeviceLocation extends Partial<Coordinate> {
  address?: string;
  /** What the host has found out about a faked position. What is missing is sent as -1. */
  mockGpsStrategy?: number;
  mockGpsProbability?: number;
  /** Metres between the told place and the real one. */
  realMockDis?: number;
  realLng?: string;
  realLat?: string;
  realLocCoorType?: string;
  realLocTime?: string;
  realLocType?: number | string;
}

interface PlaceQuery extends Coordinate {
  keyword?: string;
  /** Metres. */
  radius?: number;
  /** Counts from 1, which a missing one means. */
  page?: number;
  pageSize?: number;
  /** What kind of place counts most. */
  industry?: 'restaurants' | 'services';
}

export interface HostLocation {
  /**
   * Where the phone is now. It asks the user for the permission if that was never done. A failure's message is shown to the
   * user as it stands. Without the permission it reads "手机不允许定位，请确认用户授予定位权限或者手机是否打开定位开关": the app
   * knows that text, and offers the phone's settings.
   */
  position(): Promise<Position>;
  /** The native method takes no listener: positions come as the event "HostLocationChange". A second call changes nothing. */
  watch(listener: (position: Position) => void): void;
  /** Also called when nothing is watched. */
  stopWatch(): void;
  reverse(point: Coordinate): Promise<Address>;
  /** The nearest first; an empty list where there is none, and after the last page. */
  searchNearby(query: PlaceQuery): Promise<Place[]>;
  /** Opens a map app that leads the way, after asking which one where there are several, or says that there is none. */
  navigate(from: Coordinate & { name: string }, to: Coordinate & { name: string }): void;
  /** The corners of the way, from its start to its end. */
  planRoute(from: Coordinate, to: Coordinate, by: 'riding'): Promise<Coordinate[]>;
}

export type Permission = 'location' | 'camera';
/**
 * Texts, not numbers. "0": the user was never asked; "1": granted; "2": refused. With "2" an iPhone's camera isn't opened any
 * more, so the system would never ask: before the first question it has to be "0".
 */
export type PermissionAnswer = { result: '0' | '1' | '2' };

export interface HostDevice {
  // The constants are read once, while the bundles run: the phone may have no window yet.
  /** As "5.2.0". */
  appVersion: string;
  /** Stays the same on this phone: services tell phones apart by it. */
  uniqueId: string;
  systemVersion: string;
  model: string;
  /** Android's `Build.PRODUCT`; empty on an iPhone. */
  buildProduct: string;
  /** On an iPhone, whether its lowest strip belongs to the system: also those without a notch, but with an island. */
  hasNotch: boolean;
  /** In layout units: dp on Android, points on an iPhone. */
  statusBarHeight: number;
  /** "none" without a network: by that the app knows that a failed request was never sent. Else as "wifi" or "4g". */
  networkType(): Promise<string>;
  /** The name of the SIM card's network; empty without one. */
  carrier(): Promise<string>;
  isRooted(): Promise<boolean>;
  riskFields(): Promise<RiskFields>;
  /** Reports each change of the connection, not what it is at first; the returned function ends it. */
  onConnection(listener: (connected: boolean) => void): () => void;
  permission(kind: Permission): Promise<PermissionAnswer>;
  requestPermission(kind: Permission): void;
}

/** What the phone tells about itself in a risk report. What it doesn't know, or may not tell, is left out or empty. */
export type RiskFields = Partial<
  Record<
    | 'device_name'
    | 'idfa'
    | 'idfv'
    | 'mno'
    | 'mac'
    | 'ssid'
    | 'bssid'
    | 'app_version'
    | 'local_ip_address'
    | 'network_type'
    | 'build_release'
    | 'build_product'
    | 'build_tags'
    | 'battery_status'
    | 'language'
    | 'time_zone'
    /** Milliseconds since 1970. */
    | 'boot_time'
    /** Bytes, as the next one. */
    | 'device_total_memory_size'
    | 'device_available_memory_size'
    | 'cur_cpu_freq'
    | 'cpu_name'
    | 'is_rooted'
    // Android alone
    | 'android_id'
    | 'imei'
    // iPhones alone
    | 'localized_model'
    /** Of the disk, in bytes. */
    | 'capacity'
    | 'uuid'
    | 'kernel_version',
    string | number | boolean
  >
>;

export interface PushMessage {
  /** "notificationArrived" as soon as it comes while the app runs, "notificationOpened" when the user presses it. */
  notificationEventType: string;
  /** What the service sent along: JSON text on Android, a record on iOS. */
  extras: unknown;
}

export interface HostPush {
  /** Begins to receive, and asks the user whether he allows it. */
  init(): void;
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** The message whose press started the app, the first time that it is asked for; else null. It isn't sent as an event too. */
  launchMessage(): Promise<PushMessage | null>;
  /** Empty as long as the push service has given none. */
  registrationId(): Promise<{ registerID: string }>;
  /** The number on the app's icon. Only iPhones are asked. */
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

/** The chat with merchants. A host without it leaves the whole module out: then the app shows no chat buttons. */
export interface HostIM {
  /** Called with the salesperson's name and token, "sso" and "crm", each time that his settings are loaded. */
  login(name: string, token: string, way: string, app: string): Promise<unknown>;
  /** Whether the chat may sign in by itself at the next start. Always false so far: the app does so. */
  autoLogin(flag: boolean): void;
  /** Also called when nobody is signed in. */
  logout(): void;
  /** All rooms; an empty list before the login. */
  rooms(): Promise<ImRooms>;
  /** Hears all rooms whenever one of them changes. */
  onRooms(listener: (rooms: ImRooms) => void): () => void;
  /** The host closes its chat first, so that the page which the app opens can be seen. */
  onCardPress(listener: (press: ImCardPress) => void): () => void;
  /**
   * An iPhone answers, and doesn't reject, only when there is no such room: the app then says so. Android answers when the
   * room is open, and tells the user itself when there is none.
   */
  openRoom(groupId: string, name: string): Promise<unknown>;
}

/** A picture (2), or a card (5) that opens a page of a mini program. */
export interface WeChatShare {
  shareType: 2 | 5;
  /** Where the picture lies: a path, a "file://" address or, for a card, also a web address. */
  image?: string;
  title?: string;
  /** The web page for those whose WeChat can't open mini programs. */
  url?: string;
  /** The mini program's original id. */
  userName?: string;
  /** The page in it. */
  path?: string;
  /** 0: the published edition. */
  miniprogramType?: number;
}

/** Each one rejects when it can't be done, as without that app: the user is told. That he has cancelled is no failure. */
export interface HostShare {
  /** Asks for the permission where the system wants one. Takes a path or a "file://" address. */
  saveToAlbum(path: string): Promise<void>;
  /** `scene` 0 sends it to a chat, 1 to Moments. */
  shareWeChat(content: WeChatShare, scene: number): Promise<unknown>;
  /** The picture is given as in `saveToAlbum`. */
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

/** On phones a package takes them, so the host has nothing to write for it. Both fail when the user cancels. */
export interface HostPhotos {
  openCamera(options: PhotoOptions): Promise<Photo>;
  openAlbum(options: PhotoOptions): Promise<Photo>;
}

/** The camera whose live picture a `CameraView` shows. */
export interface HostCamera {
  /**
   * Takes a picture, which stays on screen, and gives its "file://" address when it is stored. `quality` is a fraction of 1,
   * `width` that of the stored picture in pixels.
   */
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

  /**
   * Opens the drivers' login, once however often it is called. While a sales module is on top it does nothing: those have a
   * login page of their own, and show it by themselves.
   */
  showLogin(): void;
  /** True lets the host take the back gesture (iPhone) or a back key that the app leaves alone (Android). */
  allowBackGesture(allowed: boolean): void;
  /** Android: whether the page on screen is one of a salesperson's home tabs. Nothing has to follow from it. */
  setMainScreen(isMain: boolean): void;
  /** For a host whose home tabs stand in a bar of its own. The app doesn't ask for it so far. */
  hideTabbar(hidden: boolean): void;
  /** Closes all containers and opens this module without a page. The script runtime stays as it is. */
  restart(module: string): void;
  /** Closes the container on top, so that the host's previous screen shows. With none below, the app is left. */
  closeContainer(): void;
  /** Android: looks for a new version of the app, and offers it. Called whenever a home page opens. */
  checkUpdate(): void;
  /** Opens the page with the app's new version: the service refuses this one. */
  openUpdate(): void;
  /** Opens a web page, a native page ("native://…") or an in-app link in a container of its own. */
  openPageWithUrl(url: string): void;
  /** Opens a web page, whose title is in `params.title`. `flag` is always true, and means nothing. */
  openWeb(url: string, flag: boolean, params: Record<string, unknown>): void;
  /** Adds a line to the host's log file. */
  log(line: string): void;
  /** Both take what the host's analytics report. */
  analyticsPage(json: Json<AnalyticsEvent>): void;
  analyticsClick(json: Json<AnalyticsEvent>): void;
  /** Offers the task that a driver has to do first. Takes a `TaskRefusal`: as JSON text on Android, as a record on iOS. */
  additionAlert(refusal: unknown): void;
  /** The driver has done such a task. A host with steps of its own at that point goes on with them; others do nothing. */
  additionDone(executePoint: string): void;
  /** Answers "NATIVE_SCREEN_SHOTS" with a `ShownPage`, always a record. Without an open driver page it isn't called. */
  visiblePage(route: unknown): void;
  /**
   * Android: looks for installed apps that fake positions, given as names by their packages. Always answers, and once: with a
   * name, or with the empty text when there is none. No visit begins before that.
   */
  fakeLocationApp(apps: Record<string, string>, found: (name: string) => void): void;
  /** iPhone: opens the module "V-IRE" with the page "ViewLaunch" over everything. On Android the app does so by itself. */
  showAdvertise(): void;
  /** iPhone: closes that container. Also called when there is none. */
  dismissAdvertise(): void;
  /** Whether the host has the module for chats, or for speech input. */
  available(feature: 'IM' | 'IFLY'): boolean;
  orientation(direction: 'landscape' | 'portrait'): void;
  /**
   * Where the phone is. It asks for the permission as `HostLocation.position` does. The empty text when it can't tell: without
   * coordinates, a record would be sent as it is.
   */
  getDeviceLocationInfo(answer: (json: Json<DeviceLocation> | '') => void): void;
  /** Where the driver says he is; if he has never said so, where the phone is. */
  getManualLocation(answer: (json: Json<DeviceLocation>) => void): void;
  /** The recognised text arrives as the event "SpeechRecognitionEnd". */
  startSpeechInput(): void;
  /** Says a text aloud, in Chinese. A new one ends the one before. */
  speak(text: string): void;
  /** Lets the driver feel what became of a code: the two must feel different. */
  vibrate(kind: 'success' | 'failure'): void;
  /**
   * Checks the user's face, or takes the picture by which it is known later. Who cancels gives an empty record; so does a
   * failure, about which the host has told him.
   */
  face(purpose: 'verify' | 'entry'): Promise<{ faceImage?: string }>;
  /** Scans one code on a page of the host's. Null when the user cancels. */
  scanBarcode(): Promise<string | null>;

  // Nothing calls these. A host may leave them out.
  addImageMarkerWithPath(...args: unknown[]): Promise<unknown>;
  useNativeEncryptV4(...args: unknown[]): Promise<unknown>;
  useNativeDecryptV4(...args: unknown[]): Promise<unknown>;
}

/** A view of a page or, with the id of what was pressed as `moduleId`, a click on it. */
export interface AnalyticsEvent {
  page: { pageId: number; pageUrl: string; moduleId: number };
  params: Record<string, unknown>;
}

/** What a service answers when a driver has to do something else first. It may hold more. */
export interface TaskRefusal {
  alertTip?: string;
  alertMessage?: string;
  /** The link that the confirming button opens, as `openPageWithUrl` does. It ends in the refused request. */
  actionContent: string;
}

/** The driver's page on screen. Its parameters may hold a sign-in. */
export interface ShownPage {
  key: string;
  routeName: string;
  params?: Record<string, unknown>;
}

/** The camera scanner, a view of the host's. */
export interface ScanViewProps {
  style?: StyleProp<ViewStyle>;
  /** False while another page covers it: then the camera is off. */
  openCamera: boolean;
  /** The camera may stay on while nothing is decoded. */
  isScanning: boolean;
  /** Called each time that a code is decoded, also for one that stays before the camera: by that the app knows it is there. */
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
  /** From now on pictures can be taken. Without it no press takes one. */
  onReady: () => void;
  /** The picture is taken; storing it takes a little longer. */
  onPictureTaken: () => void;
}
