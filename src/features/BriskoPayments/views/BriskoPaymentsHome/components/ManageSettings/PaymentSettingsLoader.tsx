import { View } from "react-native";
import { Loading } from "@/components/LoadAndError";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { buildThemedStyles } from "@/tessaline";
import { PaymentSettings } from "../PaymentSettings";
import { PaymentsSettingsErrorFallback } from "./PaymentsSettingsErrorFallback";

export function PaymentSettingsLoader({ setError }: { setError: (hasError: boolean) => void }) {
	const styles = useStyles();
	const { data, error, refetch } = useBriskoPaymentsSettings();
	if (data) return <PaymentSettings setError={setError} data={data} refetch={refetch} />;
	if (error)
		return (
			<PaymentsSettingsErrorFallback onRefreshPress={() => void refetch().catch(() => undefined)} />
		);
	return (
		<View style={styles.loading}>
			<Loading />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	loading: { height: 3 * tokens["space-extravagant"] },
}));
