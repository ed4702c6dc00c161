import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { pressBack } from "@/navigation/routes";
import { IconButton, type IconName } from "@/tessaline";

/** The header of a job form: its title, and a back button that says where it leads. */
export function useJobFormHeader(title: string, icon: IconName, back: string): void {
	const navigation = useNavigation();
	const header = useBuildHeaderOptions({
		overrides: useMemo(
			() => ({
				title,
				headerLeft: () => (
					<IconButton
						name={icon}
						color="heading"
						accessibilityLabel={back}
						onPress={() => pressBack()}
					/>
				),
			}),
			[title, icon, back],
		),
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}
