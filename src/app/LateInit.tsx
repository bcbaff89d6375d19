import { useEffect, useState } from "react";
import { loadPersistently } from "@/ui/navigation/loadPersistently";

const TIME_TO_DRAW = 50;

const loadInit = () => loadPersistently("Init", () => import("./Init"));

type Init = Awaited<ReturnType<typeof loadInit>>["Init"];

/** `Init`, with the services that it asks, once what the passenger waits for is on the screen. */
export const LateInit = ({ isStartupCompleted }: { isStartupCompleted: boolean }) => {
  const [Init, setInit] = useState<Init>();

  useEffect(() => {
    // A frame's own call would never come in a tab that is opened in the background.
    const timer = setTimeout(async () => {
      const { Init } = await loadInit();
      setInit(() => Init);
    }, TIME_TO_DRAW);
    return () => clearTimeout(timer);
  }, []);

  return Init && <Init isStartupCompleted={isStartupCompleted} />;
};
