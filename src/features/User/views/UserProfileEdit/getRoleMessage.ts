import { UserPermissionPreset } from "@/graphql/enums";
import { messages } from "./messages";

const roles = {
	[UserPermissionPreset.ADMIN]: messages.roleAdministrator,
	[UserPermissionPreset.CUSTOM]: messages.roleCustom,
	[UserPermissionPreset.DISPATCHER]: messages.roleDispatcher,
	[UserPermissionPreset.LIMITED_WORKER]: messages.roleWorkerLimitedAccess,
	[UserPermissionPreset.STANDARD_WORKER]: messages.roleWorkerStandardAccess,
	[UserPermissionPreset.MANAGER]: messages.roleManager,
};

export const getRoleMessage = (preset: UserPermissionPreset | null | undefined) =>
	(preset && (roles[preset] as typeof messages.roleCustom | undefined)) || messages.roleCustom;
