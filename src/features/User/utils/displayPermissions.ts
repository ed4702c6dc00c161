import type { IntlFormatters } from "react-intl";
import { messages } from "./messages";
import { type PermissionSet, permissionPresets } from "./permissionPresets";

export interface DisplayPermissionSet {
	title: string;
	permissionPreset: PermissionSet;
	permissions: { available: string[]; unavailable: string[] };
}

/** The roles that a new member can get, with what each allows. */
export const getDisplayPermissions = (
	formatMessage: IntlFormatters["formatMessage"],
): DisplayPermissionSet[] => [
	{
		title: formatMessage(messages.title),
		permissionPreset: permissionPresets.limitedWorker.permissionSet,
		permissions: {
			available: [
				formatMessage(messages.permissionViewScheduleAndComplete),
				formatMessage(messages.permissionViewClientDetailsAndAssigned),
				formatMessage(messages.permissionViewRecordTime),
				formatMessage(messages.permissionViewEditNotes),
			],
			unavailable: [
				formatMessage(messages.permissionUnavailablePricingDetails),
				formatMessage(messages.permissionCantCollectPayment),
			],
		},
	},
];
