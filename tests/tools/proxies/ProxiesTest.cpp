/*
 * Writes a small interface and its base into a temporary folder, has a proxy class made from them,
 * and looks for pieces of the resulting header and source. Write puts the given body into IBell,
 * whose base IThing has one method, Polish. Failure does the same and returns the message of the
 * error, or "none" if there was none.
 */
#include <gmock/gmock.h>
#include <unistd.h>

#include <fstream>

#include "proxies/WriteProxy.h"

namespace proxies {
namespace {

using testing::AllOf;
using testing::HasSubstr;
using testing::Not;

struct ProxiesTest : testing::Test {
  ProxiesTest() { std::filesystem::create_directories(Sources / "tower"); }
  ~ProxiesTest() override { std::filesystem::remove_all(Sources); }

  void Put(const std::string& name, const std::string& text) {
    std::ofstream(Sources / "tower" / name) << text;
  }
  ProxyFiles Write(const std::string& body) {
    Put("IBell.h", "#include \"tower/IThing.h\"\nnamespace tower {\nclass IBell : public IThing {\n" + body +
                       "\n};\n}\n");
    Put("IThing.h", "namespace tower {\nclass IThing {\n public:\n  virtual void Polish() = 0;\n};\n}\n");
    return WriteProxy(ReadInterface(Sources, "tower/IBell.h"), {});
  }
  std::string Failure(const std::string& body) {
    try {
      Write(body);
      return "none";
    } catch (const InterfaceError& error) {
      return error.what();
    }
  }

  const std::filesystem::path Sources =
      std::filesystem::temp_directory_path() / ("proxies-" + std::to_string(::getpid()));
};

TEST_F(ProxiesTest, PassesOnWhatTheInterfaceAndItsBaseHave) {
  // The comment behind Strokes contains "virtual void", which must not be taken for a method, and
  // the parameters of Ring are spread over two lines, which the proxy joins.
  const ProxyFiles files = Write(R"( public:
  virtual ~IBell() = default;
  virtual int Strokes() const = 0;  // since noon; not "virtual void"
  CALL_MARKS({.For = SoundFx, .Key = "ring"})
  virtual bool Ring(const std::map<int, Tone>& tones,
                    int times) = 0;)");
  EXPECT_EQ(files.Name, "BellProxy");
  // A const method without parameters is passed straight on in the header and has no trace in the
  // source. Ring and the inherited Polish go through Call, with a record of name, parameter names
  // and marks.
  EXPECT_THAT(files.Header, HasSubstr("int Strokes() const override { return _service.Strokes(); }"));
  EXPECT_THAT(files.Header, HasSubstr("void Polish() override;"));
  EXPECT_THAT(files.Source,
              AllOf(HasSubstr("bool BellProxy::Ring(const std::map<int, Tone>& tones, int times) {"),
                    HasSubstr(R"({"Ring", {"tones", "times"}, {{.For = SoundFx, .Key = "ring"}}})"),
                    HasSubstr("return Call(method, &IBell::Ring, tones, times);"),
                    HasSubstr(R"({"Polish", {}, {}})"), Not(HasSubstr("Strokes"))));
}

TEST_F(ProxiesTest, SaysWhereAnInterfaceHoldsSomethingElse) {
  const std::pair<const char*, const char*> cases[] = {
      {" public:\n  int Strokes = 0;", "tower/IBell.h:5: a proxy can only pass on"},
      {"  virtual void Ring() {}", "tower/IBell.h:4: a proxy can only pass on"},
      {"  virtual void Ring(int) = 0;", "tower/IBell.h:4: Ring: each parameter needs a name"},
      {"  virtual void Ring(int times = 3) = 0;", "tower/IBell.h:4: Ring: each parameter needs a name"},
      {"  virtual void Polish(int times) = 0;", "tower/IBell.h:3: there are two methods Polish"},
      {"  virtual int Ring(int times) const = 0;", "tower/IBell.h:4: Ring: only a method without parameters"},
      {"  virtual void Ring() = 0;\n  virtual void Ring(int times) = 0;",
       "tower/IBell.h:5: there are two methods Ring"},
  };
  for (const auto& [body, message] : cases) EXPECT_THAT(Failure(body), HasSubstr(message));
}

}  // namespace
}  // namespace proxies
