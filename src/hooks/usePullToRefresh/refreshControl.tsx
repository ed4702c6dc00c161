import { RefreshControl, type RefreshControlProps } from "react-native";
import { isAppium } from "@/utils/analytics";

/** Of a list that can be pulled down; not in a build for UI automation, whose drags would fetch it anew. */
export const refreshControl = (props: RefreshControlProps) =>
	isAppium ? undefined : <RefreshControl {...props} />;
