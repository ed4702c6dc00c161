import { useState } from "react";
import type { BriskoPaymentsSettingsName } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useUserContext } from "@/providers/User";
import { Switch } from "@/tessaline";
import { usePaymentsAccountChange } from "../../../../hooks/usePaymentsAccountChange";
import { useUpdatePaymentSettings } from "./useUpdatePaymentSettings";

interface Props {
	settingsName: BriskoPaymentsSettingsName;
	title: string;
	description?: string;
	/** The service's latest value. */
	value: boolean | null | undefined;
	setError: (hasError: boolean) => void;
	onSuccessCallback?: (enabled: boolean) => void;
}

/** A setting of the whole business. The switch moves at once, and then shows the service's value. */
export function PaymentSettingsSwitch({
	settingsName,
	title,
	description,
	value,
	setError,
	onSuccessCallback,
}: Props) {
	const isAdmin = useUserContext().user.admin;
	const { updateSettings } = useUpdatePaymentSettings();
	const runAccountChange = usePaymentsAccountChange((error) => setError(Boolean(error)));
	/** Shown while it is being saved. */
	const [newValue, setNewValue] = useState<boolean>();
	const [saveValue, isSaving] = useOneAtATime(async (enabled: boolean) => {
		setNewValue(enabled);
		await runAccountChange(async () => {
			const confirmedValue = await updateSettings(settingsName, enabled);
			if (confirmedValue !== enabled)
				throw new Error(`The service keeps ${settingsName} as it was`);
			onSuccessCallback?.(enabled);
		});
		setNewValue(undefined);
	});
	return (
		<Switch
			label={title}
			description={description}
			value={newValue ?? value ?? false}
			disabled={!isAdmin || isSaving}
			onValueChange={(enabled) => void saveValue(enabled)}
		/>
	);
}
