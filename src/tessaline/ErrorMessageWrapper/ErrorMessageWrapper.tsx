import { useEffect, useRef, useState } from "react";
import { Platform, View, type ViewInstance, type ViewProps } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { useAnnouncement } from "../Announced";
import { createId, useErrorMessageContext } from "../fields";
import { Icon } from "../Icon";
import { describeField } from "../platform/describeField";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import type { ErrorMessageWrapperProps } from "./types";

const inBrowser = Platform.OS === "web";

const useStyles = buildThemedStyles((tokens) => ({
	wrapper: { position: "relative", width: "100%" },
	screenReaderArea: {
		position: "absolute",
		top: 0,
		left: 0,
		width: "100%",
		height: "100%",
		pointerEvents: "none",
	},
	message: { flexDirection: "row" },
	card: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
	icon: {
		paddingTop: tokens["space-minuscule"],
		paddingEnd: tokens["space-smaller"],
	},
	text: { flex: 1 },
}));

/** Browsers read the visible message, which `describeField` connects with its field. */
const getScreenReaderProps = (message: string | undefined): ViewProps =>
	inBrowser ? {} : { accessible: true, accessibilityRole: "text", accessibilityLabel: message };

/** Shows an error below its content, and lets the surrounding form scroll to it. */
export function ErrorMessageWrapper({
	message,
	wrapFor = "default",
	children,
	focus,
}: ErrorMessageWrapperProps) {
	const styles = useStyles();
	const [id] = useState(createId);
	const wrapperRef = useRef<ViewInstance>(null);
	const screenReaderAreaRef = useRef<ViewInstance>(null);
	const hasErrorMessage = Boolean(message);

	const latestFocusRef = useLatest(focus);
	const canFocus = Boolean(focus);
	const formErrors = useErrorMessageContext();
	// A form moves the focus to its first error itself.
	useAnnouncement(formErrors ? undefined : message);
	const { register, unregister } = formErrors ?? {};
	useEffect(() => {
		register?.({
			id,
			ref: screenReaderAreaRef,
			hasErrorMessage,
			focus: canFocus ? () => latestFocusRef.current?.() : undefined,
		});
		return () => unregister?.(id);
	}, [id, hasErrorMessage, canFocus, register, unregister]);

	useEffect(() => {
		if (!hasErrorMessage) return;
		return describeField(wrapperRef.current, id);
	}, [id, hasErrorMessage]);

	return (
		<View ref={wrapperRef} style={styles.wrapper}>
			{hasErrorMessage ? (
				<View
					ref={screenReaderAreaRef}
					style={styles.screenReaderArea}
					{...getScreenReaderProps(message)}
				/>
			) : null}
			{children}
			{hasErrorMessage ? (
				<View
					nativeID={id}
					accessibilityRole={formErrors ? undefined : "alert"}
					style={[styles.message, wrapFor === "card" && styles.card]}
				>
					<View style={styles.icon}>
						<Icon name="alert" size="small" color="critical" />
					</View>
					<View style={styles.text}>
						<Text variation="error" level="textSupporting" hideFromScreenReader={!inBrowser}>
							{message}
						</Text>
					</View>
				</View>
			) : null}
		</View>
	);
}
