import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useBuildModalHeaderOptions } from "./useBuildHeaderOptions";

/** Gives a modal form the usual header with its title. */
export function useModalTitle(title: string): void {
	const navigation = useNavigation();
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}
