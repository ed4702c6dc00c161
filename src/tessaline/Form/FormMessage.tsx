import { useMemo } from "react";
import { Modal, ScrollView, StatusBar, View } from "react-native";
import { EmptyState, type EmptyStateProps } from "../EmptyState";
import { useTessalineI18n } from "../i18n";
import { useInsets, useStatusBarHeight } from "../platform/safeArea";
import { buildThemedStyles } from "../theme";
import type { FormMessageProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	scroll: { height: "100%" },
}));

/** A message that replaces the whole form. Shown while `data` is set. */
export const FormMessage = ({ data, onRequestClose }: FormMessageProps) =>
	data ? <InternalFormMessage data={data} onRequestClose={onRequestClose} /> : null;

interface InternalFormMessageProps {
	data: EmptyStateProps;
	onRequestClose?: () => void;
}

export function InternalFormMessage({ data, onRequestClose }: InternalFormMessageProps) {
	const styles = useStyles();
	const { bottom } = useInsets();
	const top = useStatusBarHeight();
	const { t } = useTessalineI18n();
	const messageProps = useMemo<EmptyStateProps>(
		() => ({ secondaryAction: { label: t("goBack"), onPress: onRequestClose }, ...data }),
		[data, t, onRequestClose],
	);
	return (
		<Modal visible transparent animationType="fade" onRequestClose={onRequestClose}>
			<View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
				<StatusBar barStyle="dark-content" />
				<ScrollView style={styles.scroll}>
					<EmptyState {...messageProps} />
				</ScrollView>
			</View>
		</Modal>
	);
}
