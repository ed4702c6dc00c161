import { createContext, type PropsWithChildren, type ReactNode, useContext, useMemo } from "react";
import { View } from "react-native";
import { buildThemedStyles, Glimmer, Text, Typography } from "@/tessaline";
import { DetailsErrorState } from "./DetailsErrorState";
import { TrendLabel } from "./TrendLabel";

interface LoadingState {
	loading: boolean;
	error?: unknown;
}

const LoadingContext = createContext<LoadingState>({ loading: false });
export const useKPIDetailsLoading = () => useContext(LoadingContext);

/** Figures of one query: they load, show and fail together. */
function LoadingProvider({ loading, error, children }: PropsWithChildren<LoadingState>) {
	const value = useMemo(() => ({ loading, error }), [loading, error]);
	return <LoadingContext value={value}>{children}</LoadingContext>;
}

interface Props {
	/** Formatted. */
	value: string;
	/** Shown before `value`: what a count is worth. */
	subValue?: string;
	/** In whole percent. */
	trendValue: number;
}

/** One figure of the business and how it has changed. */
export function KPIDetails({ value, subValue, trendValue }: Props) {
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

/** A figure with its name before it. */
export function KPIRow({
	label,
	supportingText,
	...details
}: Props & { label: string; supportingText?: ReactNode }) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<View style={styles.label}>
				<Text
					emphasis={supportingText ? "strong" : undefined}
					variation={supportingText ? undefined : "subdued"}
				>
					{label}
				</Text>
				{supportingText}
			</View>
			<KPIDetails {...details} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		minHeight: 56,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		paddingVertical: tokens["space-slim"],
	},
	label: { flex: 1, gap: tokens["space-smallest"] },
	details: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	glimmer: { width: 120 },
}));
