import { BackButton } from "@/components/BackButton";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useTessalineTheme } from "@/tessaline";
import { goBackToPOSHome } from "../utils/goBackToPOSHome";

/** The header of a step that only leads back to Home. */
export function HomeReturnHeader() {
	const { tokens } = useTessalineTheme();
	useHardwareBackButton(goBackToPOSHome);
	return (
		<NavigationHeader
			showBriskoAiIcon={false}
			leading={<BackButton color={tokens["color-heading"]} onBack={goBackToPOSHome} />}
		/>
	);
}
