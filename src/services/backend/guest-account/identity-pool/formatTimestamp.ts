/** As the pool expects it, such as "Tue Sep 1 04:05:06 UTC 2026": the day without a leading zero. */
export function formatTimestamp(date: Date): string {
  const [weekday, day, month, year, time] = date.toUTCString().replace(",", "").split(" ");
  return `${weekday} ${month} ${Number(day)} ${time} UTC ${year}`;
}
