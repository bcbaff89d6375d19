/*
 * Runs a whole form through the zod resolver and FormTextInput. It shows that failed checks appear
 * as translated messages and that the submit handler gets the schema's output, not the raw text.
 * The bare import of customErrorMap matters for its side effect: it registers the messages with
 * zod.
 */
import { zodResolver } from "@hookform/resolvers/zod";
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { useForm } from "react-hook-form";
import { Text } from "react-native";
import { z } from "zod";
import { i18n, languageReady } from "@/i18n/i18n";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import "./customErrorMap";
import { FormTextInput } from "./FormTextInput";
import { regexRefine } from "./translatedCheck";

/**
 * The trim comes before the length check and the pattern, so they judge the text without its outer
 * spaces.
 */
const schema = z.object({
  name: z.string().trim().min(2).check(regexRefine("alphabetic")),
  seats: z.string().transform(Number),
});

const Form = ({ onSubmit }: { onSubmit: (values: z.infer<typeof schema>) => void }) => {
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { name: "", seats: "2" },
  });
  return (
    <>
      <FormTextInput control={control} name="name" label="Name" testID="name" />
      <FormTextInput control={control} name="seats" label="Seats" />
      <Text onPress={() => void handleSubmit(onSubmit)()}>Send</Text>
    </>
  );
};

beforeAll(async () => {
  // The expected messages are English, so the language has to be loaded and set before the first
  // render.
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

test("the kit's text field shows the app's messages and hands over checked values", async () => {
  const onSubmit = jest.fn();
  await render(<Form onSubmit={onSubmit} />);
  const send = () => fireEvent.press(screen.getByText("Send"));
  const type = (text: string) =>
    fireEvent.changeText(screen.getByTestId(generateTestID(["name", "field"]) ?? ""), text);

  // The name is still empty, which is below the minimum of 2.
  await send();
  expect(await screen.findByText("Please enter at least 2 characters.")).toBeOnTheScreen();

  // No press is needed here: after a first submit react-hook-form checks again on each change.
  await type("Falk2");
  expect(await screen.findByText("Please enter only letters.")).toBeOnTheScreen();
  expect(onSubmit).not.toHaveBeenCalled();

  await type(" Falk ");
  await waitFor(() => expect(screen.queryByText("Please enter only letters.")).toBeNull());
  await send();
  await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1));
  // The spaces are gone and the text "2" has become the number 2.
  expect(onSubmit.mock.calls[0][0]).toEqual({ name: "Falk", seats: 2 });
});
