import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useBuildModalHeaderOptions } from "./useBuildHeaderOptions";

/** Gives a modal form the usual header with its title. The assistant is left out where a client holds the phone. */
export function useModalTitle(title: string, hasAssistant = true): void {
	const navigation = useNavigation();
	const header = useBuildModalHeaderOptions({
		overrides: useMemo(
			() => ({ title, ...(!hasAssistant && { headerRight: () => null }) }),
			[title, hasAssistant],
		),
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}
