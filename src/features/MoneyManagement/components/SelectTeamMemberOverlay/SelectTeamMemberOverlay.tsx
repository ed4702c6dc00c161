import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	PressableRow,
	Text,
} from "@/tessaline";
import { messages } from "./messages";
import type { useMapTeamMemberList } from "./useMapTeamMemberList";

interface SelectTeamMemberOverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	users: NonNullable<ReturnType<typeof useMapTeamMemberList>>;
}

/** A sheet to choose who gets a card. */
export function SelectTeamMemberOverlay({ overlayRef, users }: SelectTeamMemberOverlayProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.selectTeamMemberOverlayTitle)}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			isDraggable={false}
		>
			<View
				accessibilityLabel={formatMessage(messages.SelectTeamMemberAccessibilityLabel)}
				importantForAccessibility="no"
				style={styles.list}
			>
				{users.length ? (
					<Text variation="subdued">{formatMessage(messages.selectTeamMemberListHeaderText)}</Text>
				) : null}
				{users.map(({ id, testID, primaryText, onPress }) => (
					<PressableRow key={id} testID={testID} onPress={onPress} style={styles.row}>
						<Text emphasis="strong">{primaryText}</Text>
					</PressableRow>
				))}
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-base"] },
	row: { minHeight: 52, justifyContent: "center" },
}));
