import type { PermissionLevelEnum } from "@/graphql/enums";

/** The level that a role has in each area. */
export interface PermissionSet {
	to_dos: PermissionLevelEnum;
	time_sheets: PermissionLevelEnum;
	notes: PermissionLevelEnum;
	expenses: PermissionLevelEnum;
	pricing: PermissionLevelEnum;
	clients: PermissionLevelEnum;
	clients_index: PermissionLevelEnum;
	work_requests: PermissionLevelEnum;
	work_requests_index: PermissionLevelEnum;
	quotes: PermissionLevelEnum;
	quotes_index: PermissionLevelEnum;
	work_orders: PermissionLevelEnum;
	work_orders_index: PermissionLevelEnum;
	chemical_tracking: PermissionLevelEnum;
	invoices: PermissionLevelEnum;
	invoices_index: PermissionLevelEnum;
	two_way_sms: PermissionLevelEnum;
	reports: PermissionLevelEnum;
}

const limitedWorker: PermissionSet = {
	to_dos: "L15_CREATE",
	time_sheets: "L15_CREATE",
	notes: "L20_WRITE",
	expenses: "L20_WRITE",
	pricing: "L00_NONE",
	clients: "L10_READ",
	clients_index: "L00_NONE",
	work_requests: "L10_READ",
	work_requests_index: "L00_NONE",
	quotes: "L00_NONE",
	quotes_index: "L00_NONE",
	work_orders: "L10_READ",
	work_orders_index: "L00_NONE",
	chemical_tracking: "L00_NONE",
	invoices: "L00_NONE",
	invoices_index: "L00_NONE",
	two_way_sms: "L00_NONE",
	reports: "L00_NONE",
};

const standardWorker: PermissionSet = {
	to_dos: "L15_CREATE",
	time_sheets: "L15_CREATE",
	notes: "L20_WRITE",
	expenses: "L20_WRITE",
	pricing: "L10_READ",
	clients: "L10_READ",
	clients_index: "L10_READ",
	work_requests: "L10_READ",
	work_requests_index: "L10_READ",
	quotes: "L10_READ",
	quotes_index: "L10_READ",
	work_orders: "L10_READ",
	work_orders_index: "L10_READ",
	chemical_tracking: "L80_DELETE",
	invoices: "L10_READ",
	invoices_index: "L00_NONE",
	two_way_sms: "L00_NONE",
	reports: "L00_NONE",
};

const dispatcher: PermissionSet = {
	to_dos: "L60_MANAGE",
	time_sheets: "L20_WRITE",
	notes: "L20_WRITE",
	expenses: "L20_WRITE",
	pricing: "L10_READ",
	clients: "L20_WRITE",
	clients_index: "L10_READ",
	work_requests: "L20_WRITE",
	work_requests_index: "L10_READ",
	quotes: "L10_READ",
	quotes_index: "L10_READ",
	work_orders: "L20_WRITE",
	work_orders_index: "L10_READ",
	chemical_tracking: "L80_DELETE",
	invoices: "L10_READ",
	invoices_index: "L10_READ",
	two_way_sms: "L00_NONE",
	reports: "L00_NONE",
};

const manager: PermissionSet = {
	to_dos: "L60_MANAGE",
	time_sheets: "L20_WRITE",
	notes: "L80_DELETE",
	expenses: "L20_WRITE",
	pricing: "L10_READ",
	clients: "L80_DELETE",
	clients_index: "L10_READ",
	work_requests: "L80_DELETE",
	work_requests_index: "L10_READ",
	quotes: "L80_DELETE",
	quotes_index: "L10_READ",
	work_orders: "L80_DELETE",
	work_orders_index: "L10_READ",
	chemical_tracking: "L80_DELETE",
	invoices: "L80_DELETE",
	invoices_index: "L10_READ",
	two_way_sms: "L00_NONE",
	reports: "L00_NONE",
};

export const permissionPresets = {
	limitedWorker: { permissionSet: limitedWorker },
	standardWorker: { permissionSet: standardWorker },
	dispatcher: { permissionSet: dispatcher },
	manager: { permissionSet: manager },
};
