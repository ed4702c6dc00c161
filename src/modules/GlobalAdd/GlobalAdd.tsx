import { memo, useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useIsBottomTabsHidden } from "@/components/BottomTabs";
import { useCreateRights } from "@/modules/CreateSources";
import { lazyNavigator } from "@/navigation/routes";
import { useFormEditModeContext } from "@/providers/AppState";
import { CTA_CLICKED, recordEvent } from "@/utils/analytics";
import { waitUntilIdle } from "@/utils/idle";
import { recordError } from "@/utils/logging";
import { AddButton } from "./AddButton";
import { useGlobalAdd } from "./GlobalAddProvider";
import { messages } from "./messages";
import { usePositionStyles } from "./usePositionStyles";

interface GlobalAddProps {
	numberOfBottomTabs: number;
}

/** The menu's code loads while the app is idle; the "+" itself renders at once. */
const QuickCreateMenu = lazyNavigator<GlobalAddProps>(
	async () => (await import("./QuickCreateMenu")).QuickCreateMenu,
);

/** The round "+" above the tab bar, for users who may create something. */
export const GlobalAdd = memo(function GlobalAdd({ numberOfBottomTabs }: GlobalAddProps) {
	const { formatMessage } = useIntl();
	const createRights = useCreateRights();
	const mayCreate = Object.values(createRights).some(Boolean);
	const { globalAddOpen, setGlobalAddOpen } = useGlobalAdd();
	const positionStyles = usePositionStyles(numberOfBottomTabs);

	useEffect(() => {
		if (mayCreate) void waitUntilIdle().then(() => QuickCreateMenu.fetch().catch(() => undefined));
	}, [mayCreate]);

	// During editing, the "+" would cover the form's "Save".
	const { isEditing } = useFormEditModeContext();
	// Hidden together with the tab bar, which leaves that space to the screen.
	const isBarHidden = useIsBottomTabsHidden();
	if (!mayCreate || isEditing || isBarHidden) return null;
	const toggleMenu = async () => {
		if (globalAddOpen) return setGlobalAddOpen(false);
		await QuickCreateMenu.fetch();
		setGlobalAddOpen(true);
		recordEvent({
			name: CTA_CLICKED,
			customAttributes: { source: "global_add_cta", name: "open" },
		});
	};
	return (
		<>
			<View
				style={[positionStyles, { zIndex: 2 }]}
				accessibilityLabel={formatMessage(messages.addButtonContainerAccessibilityLabel)}
				importantForAccessibility="no"
			>
				<AddButton
					open={globalAddOpen}
					includeShadow
					onPress={() => toggleMenu().catch(recordError)}
				/>
			</View>
			{globalAddOpen ? <QuickCreateMenu numberOfBottomTabs={numberOfBottomTabs} /> : null}
		</>
	);
});
