/*
 * Looks up a host method by permission kind: the first of each pair tells the status, the second
 * asks for it.
 */
import type { Permission, PermissionAnswer } from './contract';
import { call, callBack, HOST } from './nativeCalls';

const permissionMethods = {
  location: ['locationPrivacyStatus', 'locationPrivacyReuqest'],
  camera: ['cameraPrivacyStatus', 'cameraPrivacyReuqest'],
};

export const permission = (kind: Permission) =>
  new Promise<PermissionAnswer>(resolve => {
    // The answer comes as JSON text and is parsed before the promise resolves.
    callBack(permissionMethods[kind][0], '{"result":"0"}', json => resolve(JSON.parse(json)));
  });

export const requestPermission = (kind: Permission) => call(HOST, permissionMethods[kind][1]);
