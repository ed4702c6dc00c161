import { useEffect } from "react";
import { BackHandler } from "react-native";
import { AccountDeletionNotice } from "@/components/DeleteAccountBanner";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useUserContext } from "@/providers/User";
import { requestNotificationPermissionOnce } from "@/utils/permissions";
import { ObjectListLoader } from "./ObjectListLoader";

const leaveApp = () => BackHandler.exitApp();

/** The first screen of the flattened layout: there is nothing to go back to, and it asks for notifications. */
export function QuotesList() {
	const { id } = useUserContext().user;
	useHardwareBackButton(leaveApp);
	useEffect(() => {
		if (id) void requestNotificationPermissionOnce();
	}, [id]);
	return <ObjectListLoader type="QUOTES" />;
}

export const JobsList = () => <ObjectListLoader type="JOBS" />;
export const InvoicesList = () => <ObjectListLoader type="INVOICES" />;
export const ClientsList = () => (
	<ObjectListLoader type="CLIENTS" notice={<AccountDeletionNotice />} />
);
