/*
 * Checks the state of keys, mouse and pointers within a frame, and the pump that fills it from SDL
 * events. Input is first driven by hand; the fixture then puts events into SDL's queue and lets a
 * Pump, which begins a new frame, hand them on. Presses, movement and pointer changes belong to
 * one frame, while a held key lasts until it is released or the window loses the focus. The later
 * tests follow the focus and the locked cursor over several pumps, so their steps depend on each
 * other.
 */
#include "engine/input/Input.h"

#include <SDL.h>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/input/EventPump.h"

namespace engine::input {
namespace {

using testing::ElementsAre;

// Turns each pointer change into text such as "-1 Down", where -1 is the mouse and fingers count
// from 0, so that a whole frame can be compared in order.
std::vector<std::string> Steps(const Input& input) {
  std::vector<std::string> steps;
  for (const PointerChange& change : input.PointerChanges())
    steps.push_back(std::to_string(change.Pointer) + " " + std::string(NameOf(change.Step)));
  return steps;
}

TEST(Input, SeveralPressesInOneFrameStaySeveral) {
  Input input;
  for (int i = 0; i < 2; ++i) {
    input.Press(Key::E);
    input.Release(Key::E);
  }
  input.Press(Key::W);
  // Counting presses keeps both, though the key is up again by the end of the frame. A plain look
  // at what is held would miss them.
  EXPECT_EQ(input.Presses(Key::E), 2);
  EXPECT_FALSE(input.IsHeld(Key::E));
  input.BeginFrame();
  EXPECT_FALSE(input.WasPressed(Key::W));
  EXPECT_TRUE(input.IsHeld(Key::W));
}

TEST(Input, TheMouseIsAPointerOnlyWhileItsCursorIsFree) {
  Input input;
  input.MoveMouse({10, 20}, {3, 4});
  // Moving without a button held is no touch; the press below starts one.
  EXPECT_FALSE(input.IsTouched());
  input.Press(Key::MouseLeft);
  input.MoveMouse({11, 20}, {1, 0});
  EXPECT_THAT(Steps(input), ElementsAre("-1 Down", "-1 Move"));

  input.BeginFrame();
  EXPECT_TRUE(input.IsTouched());
  input.LockCursor(true);
  input.BeginFrame();
  input.MoveMouse({0, 0}, {5, -2});
  input.Release(Key::MouseLeft);
  input.Press(Key::MouseLeft);
  // Locking takes the pointer away from a button that is still down, so it is told as Lost rather
  // than Up. The new press makes no pointer either, but still counts as a key.
  EXPECT_THAT(Steps(input), ElementsAre("-1 Lost"));
  EXPECT_EQ(input.MouseMovement(), Vector2(5, -2));
  EXPECT_TRUE(input.WasPressed(Key::MouseLeft));
}

TEST(Input, ALostWindowReleasesEverything) {
  Input input;
  input.Press(Key::W);
  input.MovePointer({0, PointerStep::Down, {}});
  input.BeginFrame();
  input.LoseAll();
  EXPECT_FALSE(input.IsHeld(Key::W));
  EXPECT_THAT(Steps(input), ElementsAre("0 Lost"));
  EXPECT_TRUE(input.IsTouched());  // it was, for a part of the frame
  input.BeginFrame();
  EXPECT_FALSE(input.IsTouched());
}

struct EventPumpTest : testing::Test {
  // Declared before the Pump, which is built from the window and the input. The type of the input
  // is qualified because the member has the same name.
  render::Window Window{{.Title = "test", .Width = 640, .Height = 360, .Shows = render::Showing::Offscreen}};
  input::Input Input;
  EventPump Pump{Window, Input};

  EventPumpTest() {
    Pump.Pump();  // what the window tells when it opens
  }
  void Send(SDL_Event event) { SDL_PushEvent(&event); }
  // SDL gives the place of a finger as a fraction of the window, from 0 to 1, counted from the top
  // left.
  void SendFinger(Uint32 type, SDL_FingerID finger, float x, float y) {
    SDL_Event event{};
    event.tfinger = {.type = type, .touchId = 7, .fingerId = finger, .x = x, .y = y};
    Send(event);
  }
};

TEST_F(EventPumpTest, TakesKeysMouseAndFingersFromTheWindow) {
  SDL_Event event{};
  event.key = {.type = SDL_KEYDOWN, .keysym = {.scancode = SDL_SCANCODE_J}};
  Send(event);
  // The same key again, as SDL repeats it while it is held down; it must not count as a second
  // press.
  event.key.repeat = 1;
  Send(event);
  event = {};
  event.button = {.type = SDL_MOUSEBUTTONDOWN, .button = SDL_BUTTON_LEFT, .x = 100, .y = 0};
  Send(event);
  SendFinger(SDL_FINGERDOWN, 40, 0.5f, 0.25f);
  SendFinger(SDL_FINGERDOWN, 41, 0, 0);
  SendFinger(SDL_FINGERUP, 40, 0.5f, 0.25f);
  // Finger 40 is up by now, so finger 42 gets its number 0, while 41 keeps 1.
  SendFinger(SDL_FINGERDOWN, 42, 0, 0);
  Pump.Pump();

  EXPECT_EQ(Input.Presses(Key::J), 1);
  EXPECT_THAT(Steps(Input), ElementsAre("-1 Down", "0 Down", "1 Down", "0 Up", "0 Down"));
  // Heights are counted from the bottom, and a mouse position means the middle of its pixel: x =
  // 100 + 0.5 and y = 360 - 0 - 0.5. The finger below is at 0.5 * 640 = 320 and (1 - 0.25) * 360 =
  // 270.
  EXPECT_EQ(Input.PointerChanges()[0].Position, Vector2(100.5f, 359.5f));
  EXPECT_EQ(Input.PointerChanges()[1].Position, Vector2(320, 270));
}

TEST_F(EventPumpTest, LeavesAltAndTabToTheDesktop) {
  SDL_Event event{};
  event.key = {.type = SDL_KEYDOWN, .keysym = {.scancode = SDL_SCANCODE_TAB, .mod = KMOD_LALT}};
  Send(event);
  Pump.Pump();
  EXPECT_EQ(Input.Presses(Key::Tab), 0);

  // The same event without the modifier, so Alt alone must have made the difference.
  event.key.keysym.mod = KMOD_NONE;
  Send(event);
  Pump.Pump();
  EXPECT_EQ(Input.Presses(Key::Tab), 1);
}

TEST_F(EventPumpTest, ReadsTheLettersOfAnotherKeyboard) {
  // Puts in other letters first, so the check below needs the pump to read the keyboard anew on
  // the event.
  Input.SetLetters(U"QBCDEFGHIJKL,NOPARSTUVZXYW");
  SDL_Event event{};
  event.type = SDL_KEYMAPCHANGED;
  Send(event);
  Pump.Pump();
  EXPECT_TRUE(Input.Letters().Value() == EnglishLetters);
}

TEST_F(EventPumpTest, LetsAnInputMethodHaveTheKeysOnlyWhileTextIsTaken) {
  // Goes both ways, since text input must also be switched off again. The wish takes effect with
  // the next pump.
  for (const bool takes : {false, true, false}) {
    Input.TakeText(takes);
    Pump.Pump();
    EXPECT_EQ(SDL_IsTextInputActive(), takes ? SDL_TRUE : SDL_FALSE);
  }
}

TEST_F(EventPumpTest, TellsOfTheWindowItself) {
  int closed = 0;
  const auto subscription = Pump.Closed().On([&] { ++closed; });
  SDL_Event event{};
  event.type = SDL_QUIT;
  Send(event);
  // Pressed by hand before the pump, so it is held when the loss of the focus is read.
  Input.Press(Key::W);
  event.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_FOCUS_LOST};
  Send(event);
  SDL_SetWindowSize(static_cast<SDL_Window*>(Window.Handle()), 800, 600);
  Pump.Pump();
  EXPECT_EQ(closed, 1);
  EXPECT_FALSE(Pump.HasFocus().Value());
  EXPECT_FALSE(Input.IsHeld(Key::W)) << "its release goes to another window";
  EXPECT_EQ(Window.Width(), 800);
}

TEST_F(EventPumpTest, TheClickThatLeadsBackToTheGameDoesNothingElse) {
  SDL_Event away{}, back{}, turn{}, click{};
  away.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_FOCUS_LOST};
  back.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_FOCUS_GAINED};
  turn.motion = {.type = SDL_MOUSEMOTION, .x = 50, .y = 50, .xrel = 30};
  click.button = {.type = SDL_MOUSEBUTTONDOWN, .button = SDL_BUTTON_LEFT, .x = 100, .y = 0};
  // Each call is one frame: its events are queued together and read by a single pump.
  const auto send = [this](const std::vector<SDL_Event>& events) {
    for (const SDL_Event& event : events) Send(event);
    Pump.Pump();
  };
  // No event gives the focus back here, so the click itself has to do so, and is used up by that.
  send({away, turn, click});
  EXPECT_EQ(Input.MouseMovement(), Vector2()) << "it belonged to the other program";
  EXPECT_FALSE(Input.WasPressed(Key::MouseLeft));
  EXPECT_TRUE(Pump.HasFocus().Value()) << "also without a window manager";
  send({turn, click});
  EXPECT_EQ(Input.MouseMovement(), Vector2(30, 0));
  EXPECT_TRUE(Input.WasPressed(Key::MouseLeft));
  send({away, back, click});
  EXPECT_FALSE(Input.WasPressed(Key::MouseLeft)) << "the desktop tells of the focus first";
  // The focus and the click now come in separate pumps. The click right after the return is still
  // dropped, and the one after it counts.
  send({away, back});
  send({click});
  EXPECT_FALSE(Input.WasPressed(Key::MouseLeft)) << "and of the click in the next frame";
  send({click});
  EXPECT_TRUE(Input.WasPressed(Key::MouseLeft));
}

TEST_F(EventPumpTest, LocksTheCursorWhenItIsOverTheWindowThatHasTheFocus) {
  SDL_Event move{}, flick{}, leave{}, away{}, back{};
  move.motion = {.type = SDL_MOUSEMOTION, .x = 50, .y = 50, .xrel = 30};
  flick.motion = {.type = SDL_MOUSEMOTION, .x = 50, .y = 50, .xrel = 30, .yrel = -20};
  leave.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_LEAVE};
  away.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_FOCUS_LOST};
  back.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_FOCUS_GAINED};
  Input.LockCursor(true);
  Input.ShowCursor(false);
  // What happens in one pump and what must follow: how far the mouse turns the view sideways, and
  // whether the cursor shows.
  struct Step {
    std::string_view What;
    std::vector<SDL_Event> Events;
    float Turns;
    bool IsVisible;
  };
  // Each row goes on from where the one before it ended, so rows can't be moved or left out. A
  // return of the mouse or the focus takes a motion that turns nothing before the next one gives
  // 30. The cursor shows in just the three rows in which another window has the focus, although
  // hiding it was asked for throughout.
  for (const Step& step : std::vector<Step>{{"the mouse is beside the window", {}, 0, false},
                                            {"it flies across a corner", {flick}, 0, false},
                                            {"and is gone when it could be locked", {move}, 0, false},
                                            {"it is locked, and turns the view", {move}, 30, false},
                                            {"another window takes the focus", {away}, 0, true},
                                            {"and had set the mouse free", {back, move}, 0, false},
                                            {"that window takes the focus again", {away}, 0, true},
                                            {"the mouse goes there", {move, leave}, 0, true},
                                            {"the focus comes back", {back}, 0, false},
                                            {"the mouse comes back", {move}, 0, false},
                                            {"it is locked again", {move}, 30, false},
                                            {"the desktop hasn't locked it", {leave}, 0, false},
                                            {"it comes back once more", {move}, 0, false},
                                            {"now it is locked", {move}, 30, false}}) {
    for (const SDL_Event& event : step.Events) Send(event);
    Pump.Pump();
    EXPECT_EQ(Input.MouseMovement().X, step.Turns) << step.What;
    EXPECT_EQ(SDL_ShowCursor(SDL_QUERY) == SDL_ENABLE, step.IsVisible) << step.What;
  }
  for (const auto& [locks, why] : {std::pair{false, "it can be seen there"}, {true, "it is fetched"}}) {
    // Starts near a corner, so that ending in the middle, at 320 and 180, must be the pump's
    // doing. This holds with and without a lock.
    SDL_WarpMouseInWindow(static_cast<SDL_Window*>(Window.Handle()), 5, 5);
    Send(leave);
    Input.LockCursor(locks);
    Pump.Pump();
    int x = 0, y = 0;
    SDL_GetMouseState(&x, &y);
    EXPECT_EQ(std::pair(x, y), std::pair(Window.Width() / 2, Window.Height() / 2)) << why;
  }
}

TEST(EventPump, WithoutAWindowOnlyTheFrameBegins) {
  render::Window window{{.Shows = render::Showing::Nothing}};
  Input input;
  input.Press(Key::E);
  // The press is gone although there are no events to read, so the pump must still begin a frame.
  EventPump(window, input).Pump();
  EXPECT_FALSE(input.WasPressed(Key::E));
}

}  // namespace
}  // namespace engine::input
