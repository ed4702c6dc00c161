import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import { open } from "@/navigation/routes";
import { Button, buildThemedStyles, Heading } from "@/tessaline";
import { useHomeContext } from "../../context";
import { HomeOfferCard } from "./HomeOfferCard";
import type { CoreActionContent } from "./prioritizedCoreActions";
import { useTrackingEvents } from "./useTrackingEvents";

/** Any action on the card dismisses it for good. */
export function CoreAction({ coreActionContent }: { coreActionContent: CoreActionContent }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { completeCoreAction } = useHomeContext();
	const { trackClickedCoreActionCTA, trackDismissedCoreAction } = useTrackingEvents();
	const { name, route, heading, ctaLabel, picture } = coreActionContent;
	const startAction = () => {
		open(route, {});
		trackClickedCoreActionCTA({ coreAction: name });
		completeCoreAction();
	};
	const dismiss = () => {
		trackDismissedCoreAction({ coreAction: name });
		completeCoreAction();
	};
	return (
		<HomeOfferCard onDismiss={dismiss}>
			<View style={styles.picture}>
				<Picture
					shapes={picture}
					grid={[240, 134]}
					width={240}
					height={134}
					testID="core-action-svg"
				/>
			</View>
			<Heading align="center">{formatMessage(heading)}</Heading>
			<Button label={formatMessage(ctaLabel)} onPress={startAction} />
		</HomeOfferCard>
	);
}

const useStyles = buildThemedStyles(() => ({ picture: { alignItems: "center" } }));
