import { useIntl } from "react-intl";
import { View } from "react-native";
import { RadioButtonGroup } from "@/components/CustomForm";
import { Button, buildThemedStyles, Checkbox, Heading } from "@/tessaline";
import { ArrivalWindowChips } from "./ArrivalWindowChips";
import { onboardingMessages as messages } from "./messages";

export interface OnboardingSettings {
	/** In minutes; 0 for no window. */
	selectedDuration: number;
	/** Centred on the visit's start; or else the window begins then. */
	centered: boolean;
	applyToFuture: boolean;
}

interface ArrivalWindowOnboardingSettingsProps {
	settings: OnboardingSettings;
	onChange: (settings: OnboardingSettings) => void;
	jobStartTime: Date;
	/** The times of a window that begins with the visit. */
	flushText: string;
	/** The times of a centred window. */
	centeredText: string;
	onNext: () => void;
	onCancel: () => void;
}

/** The first step: the length and the position of the arrival window. */
export function ArrivalWindowOnboardingSettings({
	settings,
	onChange,
	jobStartTime,
	flushText,
	centeredText,
	onNext,
	onCancel,
}: ArrivalWindowOnboardingSettingsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<>
			<ArrivalWindowChips
				selectedDuration={settings.selectedDuration}
				setSelectedDuration={(selectedDuration) => onChange({ ...settings, selectedDuration })}
				jobStartTime={jobStartTime}
				arrivalWindowCentered={settings.centered}
			/>
			<View style={styles.options}>
				<Heading level="subHeading">{formatMessage(messages.arrivalWindowStyleTitle)}</Heading>
				<RadioButtonGroup
					value={settings.centered}
					onChange={(centered) => onChange({ ...settings, centered })}
					options={[
						{
							value: false,
							icon: "sliderStart",
							label: formatMessage(messages.flushArrivalWindowLabel),
							assistiveText: flushText,
						},
						{
							value: true,
							icon: "sliderCenter",
							label: formatMessage(messages.centeredArrivalWindowLabel),
							assistiveText: centeredText,
						},
					]}
				/>
				<Checkbox
					label={formatMessage(messages.arrivalWindowCheckboxLabel)}
					checked={settings.applyToFuture}
					onChange={(applyToFuture) => onChange({ ...settings, applyToFuture })}
				/>
			</View>
			<View style={styles.buttons}>
				<Button size="small" label={formatMessage(messages.nextLabel)} onPress={onNext} />
				<Button
					size="small"
					type="secondary"
					variation="cancel"
					label={formatMessage(messages.cancelLabel)}
					onPress={onCancel}
				/>
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	options: { gap: tokens["space-small"], paddingHorizontal: tokens["space-base"] },
	buttons: { gap: tokens["space-small"], paddingHorizontal: tokens["space-base"] },
}));
