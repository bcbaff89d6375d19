import type { AppDispatch } from "@/state/RootState";
import { fetchBookings } from "./fetchBookings";

/** Refreshes all bookings; rejects when that fails, and while another refresh runs. */
export const refreshData = () => (dispatch: AppDispatch) => dispatch(fetchBookings()).unwrap();
