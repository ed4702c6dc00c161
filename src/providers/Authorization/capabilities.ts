import type { Feature, Lab, PermissionEntry, UserPermissionKey } from "@/utils/permissions";

export type Level = Exclude<keyof PermissionEntry, "id" | "name">;

/** Data about the user and the business. */
export interface CapabilityInput {
	features: Feature[];
	isAccountAdmin?: boolean;
	isAccountOwner?: boolean;
	permissions: PermissionEntry[];
	/** Account properties in the form of features. */
	restFeatures: Feature[];
	labs: Lab[];
}

/** The functions that permission rules can use. */
export interface Capabilities {
	can(level: Level, permission: UserPermissionKey): boolean | undefined;
	hasFeature(name: string, field?: "enabled" | "available"): boolean | undefined;
	hasRestFeature(name: string): boolean | undefined;
	isAccountAdmin: boolean;
	isAccountOwner: boolean;
	inLab(name: string): boolean;
}

/** If two entries have the same name, the later one counts. */
const createCapabilityLookup = <Entry extends { name: string }>(entries: Entry[]) =>
	new Map(entries.map((entry) => [entry.name, entry]));

export function capabilityFactory(input: CapabilityInput): Capabilities {
	const permissions = createCapabilityLookup(input.permissions);
	const features = createCapabilityLookup(input.features);
	const switches = createCapabilityLookup(input.restFeatures);
	const labs = createCapabilityLookup(input.labs);
	return {
		can: (level, permission) => permissions.get(permission)?.[level],
		hasFeature: (name, field = "enabled") => features.get(name)?.[field],
		hasRestFeature: (name) => switches.get(name)?.enabled,
		isAccountAdmin: input.isAccountAdmin ?? false,
		isAccountOwner: input.isAccountOwner ?? false,
		inLab: (name) => labs.get(name)?.enabled === true,
	};
}
