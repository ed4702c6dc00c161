import type { IntlFormatters } from "react-intl";
import type { PermissionLevelEnum } from "@/graphql/enums";
import { messages } from "./messages";

const AREAS = [
	"to_dos",
	"time_sheets",
	"notes",
	"expenses",
	"pricing",
	"clients",
	"clients_index",
	"work_requests",
	"work_requests_index",
	"quotes",
	"quotes_index",
	"work_orders",
	"work_orders_index",
	"chemical_tracking",
	"invoices",
	"invoices_index",
	"two_way_sms",
	"reports",
] as const;
type PermissionSet = Record<(typeof AREAS)[number], PermissionLevelEnum>;

/** Each level includes those before it. */
const LEVELS: Record<string, PermissionLevelEnum> = {
	"-": "L00_NONE",
	r: "L10_READ",
	c: "L15_CREATE",
	w: "L20_WRITE",
	m: "L60_MANAGE",
	d: "L80_DELETE",
};

/** One letter for each area, in the order of `AREAS`. */
const preset = (letters: string) => ({
	permissionSet: Object.fromEntries(
		AREAS.map((area, at) => [area, LEVELS[letters[at] ?? "-"]]),
	) as PermissionSet,
});

export const permissionPresets = {
	limitedWorker: preset("ccww-r-r---r------"),
	standardWorker: preset("ccwwrrrrrrrrrdr---"),
	dispatcher: preset("mwwwrwrwrrrwrdrr--"),
	manager: preset("mwdwrdrdrdrdrddr--"),
};

export interface DisplayPermissionSet {
	title: string;
	permissionPreset: PermissionSet;
	permissions: { available: string[]; unavailable: string[] };
}

/** The roles for a new member, as texts. */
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
