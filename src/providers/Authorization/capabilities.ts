import type { Feature, Lab, PermissionEntry, UserPermissionKey } from "@/utils/permissions";

export type Level = Exclude<keyof PermissionEntry, "id" | "name">;

/** What is known of a person and the business he works for. */
export interface CapabilityInput {
	features: Feature[];
	isAccountAdmin?: boolean;
	isAccountOwner?: boolean;
	permissions: PermissionEntry[];
	/** The account's own switches. */
	restFeatures: Feature[];
	labs: Lab[];
}

/** All that a rule may look at. */
export interface Capabilities {
	can(level: Level, permission: UserPermissionKey): boolean | undefined;
	hasFeature(name: string, field?: "enabled" | "available"): boolean | undefined;
	hasRestFeature(name: string): boolean | undefined;
	isAccountAdmin: boolean;
	isAccountOwner: boolean;
	inLab(name: string): boolean;
}

/** Of two entries with one name the later counts. */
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
