import type { PropsWithChildren, ReactElement } from "react";
import { View } from "react-native";
import { device } from "@/platform/device";
import { buildThemedStyles, FormBody, KeyboardScrollView } from "@/tessaline";

const nothing = async () => undefined;

/** A step of a payment with one button: at the bottom edge on iPhones, after the content on Android. */
export function PaymentLayout({
	children,
	button,
}: PropsWithChildren<{ button: ReactElement | null }>) {
	const styles = useStyles();
	const isPinned = button !== null && device.system() === "ios";
	return (
		<FormBody
			submit={nothing}
			isFormSubmitting={false}
			shouldRenderActionBar={isPinned}
			renderStickySection={() => <>{button}</>}
		>
			<KeyboardScrollView style={styles.scroll}>
				{children}
				{button && !isPinned ? <View style={styles.button}>{button}</View> : null}
			</KeyboardScrollView>
		</FormBody>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	scroll: { flex: 1 },
	button: { padding: tokens["space-base"], backgroundColor: tokens["color-surface"] },
}));
