import { useRecordFirstSending } from "@/hooks/useRecordFirstSending";

export function useAnalytics() {
	const record = useRecordFirstSending("invoice");
	return { logViewedInvoicePreview: () => record("Viewed Preview") };
}
