import { createContext, type PropsWithChildren, useContext, useMemo } from "react";
import { View } from "react-native";
import { buildThemedStyles, Glimmer, Text, Typography } from "@/tessaline";
import { DetailsErrorState } from "./DetailsErrorState";
import { TrendLabel } from "./TrendLabel";

interface QueryState {
	loading: boolean;
	error?: unknown;
}

const QueryStateContext = createContext<QueryState>({ loading: false });
export const useKPIDetailsLoading = () => useContext(QueryStateContext);

/** Around the figures of one query: they load, show and fail together. */
function LoadingProvider({ loading, error, children }: PropsWithChildren<QueryState>) {
	const queryState = useMemo(() => ({ loading, error }), [loading, error]);
	return <QueryStateContext value={queryState}>{children}</QueryStateContext>;
}

export interface KPIDetailsProps {
	/** Formatted. */
	value: string;
	/** Shown before `value`: what a count is worth. */
	subValue?: string;
	/** In whole percent. */
	trendValue: number;
}

/** One figure of the business and how it has changed. */
export function KPIDetails({ value, subValue, trendValue }: KPIDetailsProps) {
	const styles = useStyles();
	const { loading, error } = useKPIDetailsLoading();
	if (error) return <DetailsErrorState error={error} />;
	if (loading)
		return (
			<View style={styles.glimmer}>
				<Glimmer width="100%" height={24} />
			</View>
		);
	return (
		<View style={styles.details}>
			{subValue ? (
				<Text level="textSupporting" variation="subdued">
					{subValue}
				</Text>
			) : null}
			<Typography
				size="large"
				fontWeight="bold"
				color="heading"
				UNSAFE_style={{ textStyle: { fontVariant: ["tabular-nums"] } }}
			>
				{value}
			</Typography>
			<TrendLabel value={trendValue} />
		</View>
	);
}
KPIDetails.Loading = LoadingProvider;

const useStyles = buildThemedStyles((tokens) => ({
	details: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	glimmer: { width: 120 },
}));
