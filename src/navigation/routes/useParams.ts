import { useRoute } from "@react-navigation/native";
import type { ParamsOf } from "./open";
import type { RouteName } from "./places";

const none = {};

/** The open screen's parameters, typed by its route. */
export const useParams = <Name extends RouteName>(_name: Name) =>
	(useRoute().params ?? none) as NonNullable<ParamsOf<Name>>;
