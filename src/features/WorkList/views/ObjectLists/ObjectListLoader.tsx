import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ObjectList } from "../../components/ObjectList";
import { WORK_LIST_QUERY_TYPES, type WorkListType } from "../../workLists";

interface ObjectListLoaderProps {
	type: Exclude<WorkListType, "DEFAULT">;
	/** Shown above the search field. */
	notice?: ReactNode;
}

/** The first screen of a tab that lists one type of record. */
export function ObjectListLoader({ type, notice }: ObjectListLoaderProps) {
	const { formatMessage } = useIntl();
	const { labelMessage } = WORK_LIST_QUERY_TYPES[type];
	return (
		<View style={styles.screen}>
			<NavigationHeader title={formatMessage(labelMessage)} withoutBackButton />
			{notice}
			<ObjectList type={type} />
		</View>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
