import type { LinkingOptions, ParamListBase } from "@react-navigation/native";
import { addressOf, stateOf } from "./browserAddress";

export const linking: LinkingOptions<ParamListBase> = {
	prefixes: [],
	getPathFromState: addressOf,
	getStateFromPath: stateOf,
};
