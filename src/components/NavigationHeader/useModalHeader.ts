import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { useBuildModalHeaderOptions } from "./useBuildHeaderOptions";

/** Gives a modal screen its header. `overrides` must be stable, or the header is set again after each render. */
export function useModalHeader(options: Parameters<typeof useBuildModalHeaderOptions>[0]): void {
	const navigation = useNavigation();
	const header = useBuildModalHeaderOptions(options);
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}
