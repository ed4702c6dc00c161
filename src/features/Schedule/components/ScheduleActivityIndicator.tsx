import { Loading } from "@/components/LoadAndError";

export const ScheduleActivityIndicator = ({ loading }: { loading: boolean }) =>
	loading ? <Loading testID="LoadingSchedule" /> : null;
