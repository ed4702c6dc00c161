import type { MessageDescriptor } from "react-intl";
import { UserPermissionPreset } from "@/graphql/enums";
import { messages } from "./messages";

/** Not complete: the service may have roles that are newer than the app. */
const roleMessages: Partial<Record<UserPermissionPreset, MessageDescriptor>> = {
	[UserPermissionPreset.ADMIN]: messages.roleAdministrator,
	[UserPermissionPreset.CUSTOM]: messages.roleCustom,
	[UserPermissionPreset.DISPATCHER]: messages.roleDispatcher,
	[UserPermissionPreset.LIMITED_WORKER]: messages.roleWorkerLimitedAccess,
	[UserPermissionPreset.STANDARD_WORKER]: messages.roleWorkerStandardAccess,
	[UserPermissionPreset.MANAGER]: messages.roleManager,
};

export function getRoleMessage(preset: UserPermissionPreset | null | undefined): MessageDescriptor {
	const roleMessage = preset ? roleMessages[preset] : undefined;
	return roleMessage ?? messages.roleCustom;
}
