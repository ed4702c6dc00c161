export { type Account, defaultAccount, type Feature, type Lab } from "./account";
export { ACCOUNT_PERMISSION_KEYS, USER_PERMISSION_KEYS, type UserPermissionKey } from "./keys";
export {
	forgetRole,
	getAccountPermissions,
	getAccountTimeZone,
	getEncodedSessionUserId,
	getPermissions,
	getRole,
	getUserPermissions,
} from "./lookups";
export { requestFineLocation } from "./requestFineLocation";
export {
	askForNoticesOnce,
	checkAndRequestCameraAndGalleryPermissions,
	checkAndRequestCameraPermissions,
	checkAndRequestGalleryPermissions,
	checkLocationTimerPermissions,
	openPermissionSettings,
	requestNotificationPermission,
	requestPhysicalActivity,
	requestTimerLocation,
} from "./requests";
export { defaultUser, type PermissionEntry, type User } from "./user";
