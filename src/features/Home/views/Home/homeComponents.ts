import { type ComponentType, lazy } from "react";
import type { RuleName } from "@/providers/Authorization";
import { Greeting } from "../../components/Greeting";
import { Schedule } from "../../components/Schedule";

export enum HomeComponentKey {
	Greeting = "Greeting",
	CoreAction = "CoreAction",
	ClockInCard = "ClockInCard",
	Schedule = "Schedule",
	Todo = "Todo",
	TimeTracked = "TimeTracked",
	BusinessHealth = "BusinessHealth",
	ProductMarketing = "ProductMarketing",
	Receptionist = "Receptionist",
	Support = "Support",
}

export interface HomeComponent {
	key: HomeComponentKey;
	component: ComponentType;
	requiredPermission?: RuleName;
}

const schedule: HomeComponent = { key: HomeComponentKey.Schedule, component: Schedule };

/** The cards below the schedule load their code after its visits are requested. */
const timeTracked: HomeComponent = {
	key: HomeComponentKey.TimeTracked,
	component: lazy(async () => ({
		default: (await import("../../components/TimeTracked")).TimeTrackedLoader,
	})),
	requiredPermission: "viewTimer",
};

const todo: HomeComponent = {
	key: HomeComponentKey.Todo,
	component: lazy(async () => ({
		default: (await import("../../components/Todo")).TodoLoader,
	})),
};

const businessHealth: HomeComponent = {
	key: HomeComponentKey.BusinessHealth,
	component: lazy(async () => ({
		default: (await import("../../components/BusinessHealth")).BusinessHealthWrapper,
	})),
};

const coreAction: HomeComponent = {
	key: HomeComponentKey.CoreAction,
	component: lazy(async () => ({
		default: (await import("../../components/CoreAction")).CoreActionLoader,
	})),
};

const receptionist: HomeComponent = {
	key: HomeComponentKey.Receptionist,
	component: lazy(async () => ({
		default: (await import("../../components/Receptionist")).ReceptionistHomeCardLoader,
	})),
	requiredPermission: "manageReceptionist",
};

const productMarketing: HomeComponent = {
	key: HomeComponentKey.ProductMarketing,
	component: lazy(async () => ({
		default: (await import("../../components/ProductMarketing")).ProductMarketing,
	})),
};

const support: HomeComponent = {
	key: HomeComponentKey.Support,
	component: lazy(async () => ({ default: (await import("../../components/Support")).Support })),
};

/** From the top down. */
export const adminHomeComponents: HomeComponent[] = [
	{ key: HomeComponentKey.Greeting, component: Greeting },
	coreAction,
	schedule,
	timeTracked,
	todo,
	receptionist,
	businessHealth,
	productMarketing,
	support,
];

export const nonAdminHomeComponents: HomeComponent[] = [schedule, timeTracked, support];
