import type { ReactNode } from "react";
import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Text } from "@/tessaline";
import { isAnswered } from "../progress/requiredQuestions";
import { messages } from "./messages";

/** Returns "Required" while the question has no answer. */
export function useRequiredHint(name: string, isEnabled: boolean): string | undefined {
	const { formatMessage } = useIntl();
	const value = useWatch({ name, disabled: !isEnabled });
	return isEnabled && !isAnswered(name, value) ? formatMessage(messages.required) : undefined;
}

interface QuestionProps {
	name: string;
	label?: string;
	/** Shows that an answer is missing. */
	showRequired: boolean;
	children: ReactNode;
}

/** A question above its answer. */
export function Question({ name, label, showRequired, children }: QuestionProps) {
	const styles = useStyles();
	return (
		<View>
			{label || showRequired ? (
				<View style={styles.line}>
					<View style={styles.label}>
						{label ? (
							<Text level="textSupporting" variation="subdued">
								{label}
							</Text>
						) : null}
					</View>
					<RequiredHint name={name} isEnabled={showRequired} />
				</View>
			) : null}
			{children}
		</View>
	);
}

/** A separate component, so that typing an answer rerenders nothing else. */
function RequiredHint({ name, isEnabled }: { name: string; isEnabled: boolean }) {
	const text = useRequiredHint(name, isEnabled);
	return text ? (
		<Text level="textSupporting" emphasis="strong">
			{text}
		</Text>
	) : null;
}

const useStyles = buildThemedStyles((tokens) => ({
	line: { flexDirection: "row", gap: tokens["space-slim"], paddingBottom: tokens["space-smaller"] },
	label: { flex: 1 },
}));
