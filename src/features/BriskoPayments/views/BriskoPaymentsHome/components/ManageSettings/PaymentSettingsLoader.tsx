import { Loading } from "@/components/LoadAndError";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { PaymentSettings } from "../PaymentSettings";
import { PaymentsSettingsErrorFallback } from "./PaymentsSettingsErrorFallback";

export function PaymentSettingsLoader({ setError }: { setError: (hasError: boolean) => void }) {
	const { data, error, refetch } = useBriskoPaymentsSettings();
	if (data) return <PaymentSettings setError={setError} data={data} refetch={refetch} />;
	return error ? (
		<PaymentsSettingsErrorFallback onRefreshPress={() => void refetch().catch(() => undefined)} />
	) : (
		<Loading />
	);
}
