import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { pressBack } from "@/navigation/routes";
import { IconButton, type IconName } from "@/tessaline";

/** The header of a job form: its title, and a back button that says where it leads. */
export function useJobFormHeader(title: string, backIcon: IconName, backLabel: string): void {
	const navigation = useNavigation();
	const overrides = useMemo(
		() => ({
			title,
			headerLeft: () => (
				<IconButton
					name={backIcon}
					color="heading"
					accessibilityLabel={backLabel}
					onPress={() => pressBack()}
				/>
			),
		}),
		[title, backIcon, backLabel],
	);
	const headerOptions = useBuildHeaderOptions({ overrides });
	useLayoutEffect(() => navigation.setOptions(headerOptions), [navigation, headerOptions]);
}
