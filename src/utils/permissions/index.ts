export { type Account, defaultAccount, type Feature, type Lab } from "./account";
export { ACCOUNT_PERMISSION_KEYS, USER_PERMISSION_KEYS, type UserPermissionKey } from "./keys";
export {
	clearCachedRole,
	getAccountPermissions,
	getAccountTimeZone,
	getEncodedSessionUserId,
	getPermissions,
	getRole,
	getUserPermissions,
} from "./lookups";
export { requestFineLocation } from "./requestFineLocation";
export {
	checkAndRequestCameraAndGalleryPermissions,
	checkAndRequestCameraPermissions,
	checkAndRequestGalleryPermissions,
	checkLocationTimerPermissions,
	openPermissionSettings,
	requestNotificationPermission,
	requestNotificationPermissionOnce,
	requestPhysicalActivity,
	requestTimerLocation,
} from "./requests";
export { defaultUser, type PermissionEntry, type User } from "./user";
