import { useTrackFirstSending } from "@/hooks/useTrackFirstSending";

export function useAnalytics() {
	const trackFirstSending = useTrackFirstSending("invoice");
	return { logViewedInvoicePreview: () => trackFirstSending("Viewed Preview") };
}
