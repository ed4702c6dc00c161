import { RefreshControl, type RefreshControlProps } from "react-native";
import { isAppium } from "@/utils/analytics";

/** The control for pull-to-refresh. Left out in builds for UI automation, whose drags would trigger it. */
export const refreshControl = (props: RefreshControlProps) =>
	isAppium ? undefined : <RefreshControl {...props} />;
