import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { useTaskQuery } from "../../hooks";
import { TaskView } from "./TaskView";

/** Fetches the task, and shows a prefetched one at once. */
export function TaskViewLoader() {
	const { id = "" }: Partial<ParamsOf<"TaskView">> = useParams("TaskView");
	const query = useTaskQuery(id);
	const view = useRecordScreen({ id, record: query.data?.task, ...query });
	const clientNumbers = getClientPhones(view.record?.taskClient?.phones);
	return (
		<>
			<NavigationHeader action={<ClientContactOptions clientNumbers={clientNumbers} />} />
			<TaskView id={id} view={view} />
		</>
	);
}
