import { useRoute } from "@react-navigation/native";
import type { ParamsOf } from "./open";
import type { RouteName } from "./screenGroups";

const none = {};

/** The open screen's parameters, typed by its route. */
export const useParams = <Name extends RouteName>(_name: Name) =>
	(useRoute().params ?? none) as NonNullable<ParamsOf<Name>>;
